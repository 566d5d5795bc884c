import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, useActionSheet } from '@/ui';

import { type Cancellable, CancelBookingAlertView } from './CancelBookingAlertView';

export interface CancelBookingRef {
  onShow: (lesson: Cancellable) => void;
  /** First lets the learner choose to cancel it. */
  onOffer: (lesson: Cancellable) => void;
}

/** Asks before a booked lesson is cancelled. */
export function CancelBookingModal({ ref }: { ref: Ref<CancelBookingRef> }) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  const sheet = useRef<BottomSheetRef>(null);
  const [lesson, setLesson] = useState<Cancellable>();
  useImperativeHandle(ref, () => {
    const onShow = (next: Cancellable) => {
      setLesson(next);
      sheet.current?.present();
    };
    const onOffer = (next: Cancellable) =>
      showActionSheetWithOptions(
        {
          label: next.title,
          options: [t('scheduleMod.cancel'), t('common.skip')],
          destructiveButtonIndex: 0,
          cancelButtonIndex: 1,
        },
        (choice) => choice === 0 && onShow(next),
      );
    return { onShow, onOffer };
  });
  return (
    <BottomSheet ref={sheet} isDetached label={lesson?.title}>
      {lesson && <CancelBookingAlertView topic={lesson} onPressDismiss={() => sheet.current?.dismiss()} />}
    </BottomSheet>
  );
}
