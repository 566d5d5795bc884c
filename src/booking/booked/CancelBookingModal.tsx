import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import type { RegisteredTopic } from '@/core/model/topicRecords';
import { BottomSheet, type BottomSheetRef } from '@/ui';

import { CancelBookingAlertView } from './CancelBookingAlertView';

export interface CancelBookingRef {
  onShow: (lesson: RegisteredTopic) => void;
}

/** Asks before a booked lesson is cancelled. */
export function CancelBookingModal({ ref }: { ref: Ref<CancelBookingRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [lesson, setLesson] = useState<RegisteredTopic>();
  useImperativeHandle(ref, () => ({
    onShow(topic) {
      setLesson(topic);
      sheet.current?.present();
    },
  }));
  return (
    <BottomSheet ref={sheet} label={lesson?.title}>
      {lesson && <CancelBookingAlertView topic={lesson} onPressDismiss={() => sheet.current?.dismiss()} />}
    </BottomSheet>
  );
}
