import type { Id } from '@/core/model/Id';

import type { UserAnswer } from '../attempt/QuizAttempt';

export type AnswerMark = 'correct' | 'wrong' | 'chosen' | 'none';

/** How an answer is marked. Where several are right, the first one that the service names is shown. */
export function answerMark(id: Id, given: UserAnswer | undefined): AnswerMark {
  if (given?.answerCorrect?.[0] === id) return 'correct';
  if (given?.answer !== id) return 'none';
  return given.isCorrect === false ? 'wrong' : 'chosen';
}
