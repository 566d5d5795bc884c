import type { Ref } from 'react';

import { BottomSheet, type BottomSheetRef, I18Text } from '@/ui';

/** Offers to learn words by cards, or to be asked about them. */
export const ModalPractice = ({ ref }: { ref: Ref<BottomSheetRef> }) => (
  <BottomSheet ref={ref}>
    <I18Text text="Under construction." />
  </BottomSheet>
);
