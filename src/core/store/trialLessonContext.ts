import { createContext, type RefObject, useContext, useMemo } from 'react';

import type { ModeratorSummary } from '../model/moderatorRecords';
import type { BookingMethodResult } from '../model/paymentRecords';
import type { TopicItem } from '../model/topicRecords';

/** The steps in which a new learner books the first lesson. */
export const SetUpLessonStep = {
  /** The introduction. */
  NOT: 0,
  /** The topic. */
  StepOne: 1,
  /** The teacher and the time. */
  StepTwo: 2,
  /** The confirmation, with the payment where there is one. */
  StepThree: 3,
} as const;
export type SetUpLessonStep = (typeof SetUpLessonStep)[keyof typeof SetUpLessonStep];

export interface SetUpTrialLesson {
  isTrialLesson: boolean;
  step: SetUpLessonStep;
  setStep: (step: SetUpLessonStep) => void;
  topicSelected?: TopicItem;
  setTopicSelected: (topic?: TopicItem) => void;
  teacherSelected?: ModeratorSummary;
  setTeacherSelected: (teacher?: ModeratorSummary) => void;
  /** Milliseconds. */
  selectedTime?: number;
  setSelectedTime: (time?: number) => void;
  /** The sheet in which a time is picked. */
  refModalSchedule?: RefObject<{ open: () => void; close: () => void } | null>;
  /** Present when the lesson is booked first and paid later. */
  packageSchedule?: BookingMethodResult;
  /** Asks how the lesson is booked, and books or offers it. */
  fetchPackageMod: (moderatorId: number, startTime: number) => Promise<void>;
  /** Chooses a teacher where the time is agreed on later: the lesson is held at once. */
  holdLesson: (teacher: ModeratorSummary) => Promise<void>;
  /** The service has yet to answer one of these two. */
  isDeciding: boolean;
}

const ignore = (): void => undefined;

/** Outside a set-up, shared screens find this value and show their ordinary form. */
export const SetUpTrialLessonContext = createContext<SetUpTrialLesson>({
  isTrialLesson: false,
  step: SetUpLessonStep.NOT,
  setStep: ignore,
  setTopicSelected: ignore,
  setTeacherSelected: ignore,
  setSelectedTime: ignore,
  fetchPackageMod: async () => undefined,
  holdLesson: async () => undefined,
  isDeciding: false,
});

export const useSetUpTrialLesson = (): SetUpTrialLesson => useContext(SetUpTrialLessonContext);

export function useIsTrialLesson(): { isTrialLesson: boolean } {
  const { isTrialLesson } = useSetUpTrialLesson();
  return useMemo(() => ({ isTrialLesson }), [isTrialLesson]);
}
