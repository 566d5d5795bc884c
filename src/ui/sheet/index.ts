export { BottomSheet, type BottomSheetProps, type BottomSheetRef } from './BottomSheet';
export { useSheet } from './useSheet';
