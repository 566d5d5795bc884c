import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import { $loading } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, useActionSheet } from '@/ui';

import { type Cancellable, CancelBookingAlertView } from './CancelBookingAlertView';
import { CancelRegisteredModal, type CancelRegisteredRef } from './CancelRegisteredModal';
import { endsLater, hasLesson } from './endsLater';
import { endsLaterOfOwn } from './endsLaterOfOwn';

export interface CancelBookingRef {
  /** Lets the learner choose to cancel a lesson. `course` is the one on show, which may have it. */
  onOffer: (lesson: Cancellable, course?: RoadmapInfo) => void;
}

/** Asks before a booked lesson is cancelled, and first of all whether the later ones that build on it may go, too. */
export function CancelBookingModal({ ref }: { ref: Ref<CancelBookingRef> }) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  const sheet = useRef<BottomSheetRef>(null);
  const warning = useRef<CancelRegisteredRef>(null);
  const [lesson, setLesson] = useState<Cancellable>();
  const asked = useRef<Cancellable>(undefined);
  const ask = (next: Cancellable) => {
    setLesson(next);
    asked.current = next;
    sheet.current?.present();
  };

  // Without an answer nothing is cancelled: later lessons would go unasked.
  const { run: goOn } = useTask(async (next: Cancellable, known?: boolean) => {
    if (known === undefined) $loading.show();
    const takesLater = known ?? (await endsLaterOfOwn(next.schedule_id).finally($loading.hide));
    if (takesLater) warning.current?.onShow(next);
    else ask(next);
  });
  useImperativeHandle(ref, () => ({
    onOffer(next, course) {
      const isHere = course !== undefined && hasLesson(course, next.schedule_id);
      if (isHere && endsLater(course, next.schedule_id)) return warning.current?.onShow(next);
      let takesLater = isHere ? false : undefined;
      // Mostly it is known by the time that the learner has chosen.
      if (!isHere)
        endsLaterOfOwn(next.schedule_id).then(
          (known) => (takesLater = known),
          () => undefined,
        );
      const options = [t('scheduleMod.cancel'), t('common.skip')];
      showActionSheetWithOptions(
        { label: next.title, options, destructiveButtonIndex: 0, cancelButtonIndex: 1 },
        (choice) => choice === 0 && void goOn(next, takesLater),
      );
    },
  }));
  // A late answer about one lesson leaves the question about another one open.
  const close = (schedule_id: number) => {
    if (schedule_id === asked.current?.schedule_id) sheet.current?.dismiss();
  };
  return (
    <>
      <CancelRegisteredModal ref={warning} onContinue={ask} />
      <BottomSheet ref={sheet} label={lesson?.title}>
        {lesson && (
          <CancelBookingAlertView
            key={lesson.schedule_id}
            topic={lesson}
            onPressDismiss={() => close(lesson.schedule_id)}
          />
        )}
      </BottomSheet>
    </>
  );
}
