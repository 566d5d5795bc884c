import type { LobbyRoom } from '@/core/store/groupTalk/lobbyRooms';

/** So early before the start the owner may open the room. */
const EARLY = 15 * 60_000;

export type RoomControl = 'join' | 'early' | 'bell';

/** What one of the buttons that the service offers on a room is for this learner. "early": to join, but not yet. */
export function controlOf(
  { isEnable }: { isEnable: boolean },
  { ownerId, scheduleAt }: Pick<LobbyRoom, 'ownerId' | 'scheduleAt'>,
  userId: number,
  now: number,
): RoomControl {
  if (isEnable) return 'join';
  if (ownerId !== userId) return 'bell';
  return scheduleAt && scheduleAt * 1000 - now >= EARLY ? 'early' : 'join';
}
