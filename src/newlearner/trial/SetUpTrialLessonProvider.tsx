import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';

import { messageOf } from '@/core/http';
import { TopicScheduleRegistrationNextAction } from '@/core/model/enums';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import type { BookingMethodResult } from '@/core/model/paymentRecords';
import type { TopicItem } from '@/core/model/topicRecords';
import { $notifier, $toash } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { store } from '@/core/store/store';
import { type SetUpTrialLesson, SetUpLessonStep, SetUpTrialLessonContext } from '@/core/store/trialLessonContext';
import { UserActions } from '@/core/store/userSlice';

import { startingBlocks } from '../getStarted/startingBlocks';
import { BookingDecision } from './BookingDecision';

const TOAST_SHOWS_FOR_MS = 5000;

interface SetUpTrialLessonProviderProps {
  /** Without one it begins with the greeting. */
  start?: SetUpLessonStep;
  children: ReactNode;
}

/** What a newcomer has chosen for the first lesson so far, for all steps of the set-up. It is gone with them. */
export function SetUpTrialLessonProvider({ start = SetUpLessonStep.NOT, children }: SetUpTrialLessonProviderProps) {
  const [step, setStep] = useState<SetUpLessonStep>(start);
  const [topicSelected, setTopicSelected] = useState<TopicItem>();
  const [teacherSelected, setTeacherSelected] = useState<ModeratorSummary>();
  const [selectedTime, setSelectedTime] = useState<number>();
  const [packageSchedule, setPackageSchedule] = useState<BookingMethodResult>();
  const refModalSchedule = useRef<{ open: () => void; close: () => void }>(null);
  const [decision] = useState(() => new BookingDecision());
  useEffect(() => decision.withdraw, [decision]);
  const isDeciding = useStateOf(decision.isOpen);

  const value = useMemo<SetUpTrialLesson>(() => {
    /** A new choice takes the question about the last one back. */
    const choosing =
      <Choice,>(choose: (choice: Choice) => void) =>
      (choice: Choice) => {
        decision.withdraw();
        choose(choice);
      };
    return {
      isTrialLesson: true,
      step,
      setStep: choosing(setStep),
      topicSelected,
      setTopicSelected: choosing(setTopicSelected),
      teacherSelected,
      setTeacherSelected: choosing(setTeacherSelected),
      selectedTime,
      setSelectedTime: choosing(setSelectedTime),
      refModalSchedule,
      packageSchedule,
      async fetchPackageMod(moderatorId, startTime) {
        // The reason of an earlier attempt would lie over the next step.
        $toash.hide();
        try {
          const result = await decision.make({ topic: topicSelected, moderatorId, startTime });
          if (result?.next_action === TopicScheduleRegistrationNextAction.TRADITIONAL) {
            refModalSchedule.current?.close();
            store.dispatch(UserActions.updateIsTestTrail(false));
            // Inside a tab the set-up goes once the booked lesson is known there.
            void startingBlocks.refresh();
          } else if (result?.next_action === TopicScheduleRegistrationNextAction.BOOK_FIRST_PAY_LATER) {
            setPackageSchedule(result);
            setStep(SetUpLessonStep.StepThree);
          }
        } catch (error) {
          $toash.show({ type: 'error', text1: messageOf(error), visibilityTime: TOAST_SHOWS_FOR_MS });
        }
      },
      async holdLesson(teacher) {
        if (decision.isOpen.get()) return;
        setTeacherSelected(teacher);
        $notifier.hide();
        try {
          const isHeld = await decision.hold({ topic: topicSelected, moderatorId: teacher.id });
          if (isHeld) setStep(SetUpLessonStep.StepThree);
        } catch (error) {
          $notifier.errorMessage(error);
        }
      },
      isDeciding,
    };
  }, [step, topicSelected, teacherSelected, selectedTime, packageSchedule, decision, isDeciding]);
  return <SetUpTrialLessonContext value={value}>{children}</SetUpTrialLessonContext>;
}
