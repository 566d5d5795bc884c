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
  const asked = useRef<Cancellable>(undefined);
  useImperativeHandle(ref, () => {
    const onShow = (next: Cancellable) => {
      setLesson(next);
      asked.current = next;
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
  // A late answer about one lesson leaves the question about another one open.
  const close = (schedule_id: number) => {
    if (schedule_id === asked.current?.schedule_id) sheet.current?.dismiss();
  };
  return (
    <BottomSheet ref={sheet} label={lesson?.title}>
      {lesson && (
        <CancelBookingAlertView
          key={lesson.schedule_id}
          topic={lesson}
          onPressDismiss={() => close(lesson.schedule_id)}
        />
      )}
    </BottomSheet>
  );
}
