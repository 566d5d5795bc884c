import type { UserTempLevel } from '@/core/model/enums';
import type { Goal, UserRecord } from '@/core/model/records';
import { validateName } from '@/core/text';

import type { Question, RegisterPath } from './paths';

export interface Answers {
  name: string;
  /** Two capital letters; "" while nobody has chosen one. */
  country: string;
  /** The id of who the learner is; 0 while nobody has said it. */
  audience: number;
  level?: UserTempLevel;
  /** Their ids. Until the learner chooses, those of the record count. */
  goals?: readonly number[];
}

/** How far the learner has come, and with what. */
export interface Progress {
  /** The place of the question among those of the path. */
  step: number;
  answers: Answers;
}

type KnownLearner = Pick<UserRecord, 'name' | 'nationality' | 'audience_type' | 'temp_level'>;

/** What the service knows of the learner already is filled in. */
export const knownAnswers = (learner: KnownLearner | undefined, region: string): Answers => ({
  name: learner?.name ?? '',
  country: learner?.nationality || region,
  audience: learner?.audience_type ?? 0,
  level: learner?.temp_level ?? undefined,
});

/** Whoever goes back past these chooses anew. */
const FORGOTTEN: Partial<Record<Question, Partial<Answers>>> = {
  level: { level: undefined },
  goals: { goals: undefined },
};

export function turnedTo({ questions }: RegisterPath, { answers }: Progress, step: number): Progress {
  const forgotten = questions.slice(step + 1).map((question) => FORGOTTEN[question]);
  return { step, answers: Object.assign({}, answers, ...forgotten) };
}

export const isNamed = ({ isGlobal }: RegisterPath, { name, country }: Answers): boolean =>
  validateName(name) && (!isGlobal || country.trim() !== '');

/** The goals of a record are found again by their codes: each level has its own ids. */
export function chosenGoals(
  goals: Answers['goals'],
  saved: readonly Pick<Goal, 'code'>[],
  offered: readonly Pick<Goal, 'id' | 'code'>[],
): readonly number[] {
  return goals ?? saved.flatMap(({ code }) => offered.find((goal) => goal.code === code)?.id ?? []);
}
