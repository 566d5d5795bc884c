import { UserLevel } from '@/core/model/enums';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import type { UserRecord } from '@/core/model/records';

type Status = Pick<ModeratorSummary, 'status'>;

export const isFree = ({ status }: Status): boolean => status === 1;

/** What a learner can do with a teacher. Nobody books before a first lesson or an own estimate has told the level. */
export const cardButtons = (teacher: Status, learner?: Pick<UserRecord, 'level' | 'temp_level'>) => ({
  startNow: isFree(teacher),
  schedule: Boolean(learner?.temp_level) || learner?.level !== UserLevel.TEST,
});
