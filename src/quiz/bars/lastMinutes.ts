import { isCompleted, type QuizState } from '../attempt/QuizAttempt';

/** The clock is red from here on. */
export const LAST_SECONDS = 180;

/** Whether the end draws near enough to be heard. In a quiz that is shorter than that it would be heard throughout. */
export const isNearEnd = (state: QuizState): boolean =>
  (state.quiz?.duration ?? 0) >= LAST_SECONDS &&
  state.timeCount <= LAST_SECONDS &&
  state.timeCount > 0 &&
  !isCompleted(state);
