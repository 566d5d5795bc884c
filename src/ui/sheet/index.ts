export { BottomSheet } from './BottomSheet';
export { SheetHeader } from './SheetHeader';
export { SheetIsOpen } from './SheetIsOpen';
export type { BottomSheetRef } from './types';
export { useSheet } from './useSheet';
export { useShownSheet } from './useShownSheet';
