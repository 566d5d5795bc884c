import type { GroupRoom } from '@/core/model/communityRoom';

/** So early before the start the owner may open the room. */
const EARLY = 15 * 60_000;

export type RoomControl = 'join' | 'early' | 'bell';

/** What one of the buttons that the service offers on a room is for this learner. "early": to join, but not yet. */
export function controlOf(
  { isEnable }: { isEnable: boolean },
  { ownerId, scheduleAt }: Pick<GroupRoom, 'ownerId' | 'scheduleAt'>,
  userId: number,
  now: number,
): RoomControl {
  if (isEnable) return 'join';
  if (ownerId !== userId) return 'bell';
  return scheduleAt && scheduleAt * 1000 - now >= EARLY ? 'early' : 'join';
}
