import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { ConfirmLessonModal } from '@/booking';
import type { BottomSheetRef } from '@/ui';

import { useSelectModAction } from './selectModParams';
import { questionOf, type Step } from './stepToConfirm';

export interface CanScheduleRef {
  onShow: (step: Step) => void;
}

/** Asks before a lesson of a course is taken again that is studied or booked. */
export function CanScheduleModal({ ref }: { ref: Ref<CanScheduleRef> }) {
  const sheet = useRef<BottomSheetRef>(null);
  const [step, setStep] = useState<Step>();
  useImperativeHandle(ref, () => ({
    onShow(next) {
      setStep(next);
      sheet.current?.present();
    },
  }));
  const choose = useSelectModAction({
    type: 'roadmap',
    topicID: step?.topic.topic_id || step?.topic.id || '',
    hashtagID: step?.currentRoadmap.hashtag_id,
    topicHashtagID: step?.topic.topic_hashtag_id,
    currentRoadmap: step?.currentRoadmap,
    // What is still to come can only be booked.
    isTomorrow: step?.type === 'next' || undefined,
  });
  return <ConfirmLessonModal ref={sheet} question={step && questionOf(step)} onConfirm={choose} />;
}
