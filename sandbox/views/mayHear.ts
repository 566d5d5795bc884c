import type { Learner, Lesson } from '../world/learner.ts';

/** One's own lessons can be heard again, those of others when they allow it. */
export const mayHear = (listener: Learner, owner: Learner, { isSilent }: Lesson): boolean =>
  !isSilent && (owner === listener || owner.settings.publicHistories === 2);
