import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import type { BottomSheetRef } from '@/ui';

import { ConfirmLessonModal } from '../../ConfirmLessonModal';
import { chooseTeacher } from './chooseTeacher';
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
  return (
    <ConfirmLessonModal
      ref={sheet}
      question={step && questionOf(step)}
      onConfirm={() => step && chooseTeacher(step)}
    />
  );
}
