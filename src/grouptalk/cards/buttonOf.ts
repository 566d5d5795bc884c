import type { GroupRoom } from '@/core/model/communityRoom';

/** The owner may open the room so long before its start. */
const OPENS_BEFORE_MS = 15 * 60_000;

/** "early": to join, but not yet. */
export type CardButton = 'join' | 'early' | 'bell';

/** What stands on a room's card for one of the buttons that the service offers. */
export function buttonOf(
  { isEnable }: { isEnable: boolean },
  { ownerId, scheduleAt }: Pick<GroupRoom, 'ownerId' | 'scheduleAt'>,
  userId: number,
  now: number,
): CardButton {
  if (isEnable) return 'join';
  if (ownerId !== userId) return 'bell';
  return scheduleAt && scheduleAt * 1000 - now >= OPENS_BEFORE_MS ? 'early' : 'join';
}
