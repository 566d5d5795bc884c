import { UserLevel, UserTempLevel } from '@/core/model/enums';
import type { Level, UserRecord } from '@/core/model/records';

/** What learners say of themselves counts until a lesson has told their level. */
const OWN_ESTIMATE: Partial<Record<number, UserLevel>> = {
  [UserTempLevel.BASIC]: UserLevel.BEGINNER,
  [UserTempLevel.MEDIUM]: UserLevel.PREINTERMEDIATE,
  [UserTempLevel.ADVANCED]: UserLevel.INTERMEDIATE,
};

export function levelNameOf(
  user: Pick<UserRecord, 'level' | 'temp_level'> | undefined,
  find: (id?: number) => Level | undefined,
): string {
  const level = find(user?.level);
  if (level?.topic_level !== UserLevel.TEST) return level?.name ?? '';
  return find(OWN_ESTIMATE[user?.temp_level ?? 0])?.name ?? 'N/A';
}
