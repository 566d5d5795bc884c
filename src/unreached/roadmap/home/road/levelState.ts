import { UserLevel } from '@/core/model/enums';

/** How a level stands to the learner's own. */
export type LevelState = 'unknown' | 'ahead' | 'current' | 'passed';

/** Levels of the same ten are one station. */
const stationOf = (level: number) => Math.ceil(level / 10);

export function levelState(level: number, own: number | undefined): LevelState {
  if (!own) return 'unknown';
  if (own === UserLevel.TEST) return 'current';
  const distance = stationOf(level) - stationOf(own);
  return distance === 0 ? 'current' : distance > 0 ? 'ahead' : 'passed';
}

/** What is still to come is grey. */
export const isReached = (state: LevelState): boolean => state === 'current' || state === 'passed';

const CURRENT_SIZES = [300, 280, 260, 250, 220];

/** The learner's own level is the large one; the road has less room for it further on. */
export const pictureSize = (state: LevelState, index: number): number =>
  state === 'current' ? (CURRENT_SIZES[index] ?? 250) : 140;
