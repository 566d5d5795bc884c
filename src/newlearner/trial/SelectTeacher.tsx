import { useIsTrialVietNamUser } from '@/core/store/segments';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';

import { ModalSchedule } from './ModalSchedule';
import { NativeTeacherView } from './NativeTeacherView';
import { SetUpStep } from './SetUpStep';

/** The second step: with whom, and from abroad also when. */
export function SelectTeacher({ isBack = false }: { isBack?: boolean }) {
  const { setStep } = useSetUpTrialLesson();
  const isHeldAtOnce = useIsTrialVietNamUser();
  return (
    <SetUpStep
      of={SetUpLessonStep.StepTwo}
      tx="global.chooseTeacher"
      event="View_Teacher_Test"
      onBack={isBack ? () => setStep(SetUpLessonStep.StepOne) : undefined}
    >
      <NativeTeacherView />
      {!isHeldAtOnce && <ModalSchedule />}
    </SetUpStep>
  );
}
