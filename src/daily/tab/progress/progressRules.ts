import type { Level } from '@/core/model/records';
import type { UIBlock } from '@/core/model/topicRecords';
import type { IconName } from '@/ui/icons';

export const DailyProgressType = {
  CAN_NOT_UP_LEVEL: 1,
  CAN_UP_LEVEL: 2,
  FORCE_UP_LEVEL: 3,
  HIDE_FOR_HIGHEST_LEVEL: 4,
  FOR_HIGHEST_LEVEL: 5,
} as const;

const { CAN_NOT_UP_LEVEL, CAN_UP_LEVEL, FORCE_UP_LEVEL, HIDE_FOR_HIGHEST_LEVEL, FOR_HIGHEST_LEVEL } = DailyProgressType;

export interface Progress {
  current: number;
  max: number;
  /** Of the bar, 0 to 100. */
  percent: number;
  /** The learner has done enough for now. */
  isReady: boolean;
  hasNextLevel: boolean;
  icon: IconName;
  /** What the test costs. */
  hasNote: boolean;
  /** The test can't be put off. */
  isForced: boolean;
  canTest: boolean;
}

/** What the card shows, by the service's kind of progress and by whether it offers the test. */
export function progressOf(config: UIBlock['progress_config'], hasTest: boolean): Progress {
  const { current = 0, progress_type: type = 0 } = config ?? {};
  const max = config?.max || 1;
  const isForced = type === FORCE_UP_LEVEL;
  const isInvited = type === CAN_UP_LEVEL || type === FOR_HIGHEST_LEVEL;
  const isReady = type !== CAN_NOT_UP_LEVEL;
  return {
    current,
    max,
    percent: Math.min(100, (current / max) * 100),
    isReady,
    hasNextLevel: type !== HIDE_FOR_HIGHEST_LEVEL && type !== FOR_HIGHEST_LEVEL,
    icon: isReady ? 'progressCheck' : 'progressNote',
    hasNote: isInvited || isForced,
    isForced,
    canTest: isForced || (isInvited && hasTest),
  };
}

/** Some levels come in steps, as "Starter 1" and "Starter 2": the card names only the level. */
export const levelName = (level: Level | undefined): string => (level?.name ?? '').trim().replace(/\d$/, '');
