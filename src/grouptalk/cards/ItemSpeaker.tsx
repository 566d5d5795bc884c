import type { LobbyRoom } from '@/core/store/groupTalk/lobbyRooms';

/** Who is in a room. */
export function ItemSpeaker(_: { item: LobbyRoom }) {
  return null;
}
