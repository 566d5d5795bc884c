import { useState } from 'react';

import { serviceClock } from '@/core/http';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';

import { SetUpStep } from '../trial/SetUpStep';
import ConfirmAndPaySchedule from './ConfirmAndPaySchedule';

interface ConfirmSelectProps {
  /** Offers the way back to the topics. */
  isBack?: boolean;
}

/** The third step from abroad: what was chosen, and the payment. */
export function ConfirmSelect({ isBack = false }: ConfirmSelectProps) {
  const { setStep } = useSetUpTrialLesson();
  return (
    <SetUpStep
      of={SetUpLessonStep.StepThree}
      tx="global.confirmAndPay"
      event="View_Confirm_Pay_Test"
      onBack={isBack ? () => setStep(SetUpLessonStep.StepOne) : undefined}
    >
      <ChosenLesson />
    </SetUpStep>
  );
}

function ChosenLesson() {
  const { topicSelected, teacherSelected, selectedTime } = useSetUpTrialLesson();
  const [now] = useState(serviceClock.now);
  const time = selectedTime ?? now;
  return (
    <ConfirmAndPaySchedule
      mod={teacherSelected}
      selectedTime={time}
      selectedDay={time}
      hashtagId={topicSelected?.hash_tag_id}
      topicId={topicSelected?.topic_id}
      topic={topicSelected}
    />
  );
}
