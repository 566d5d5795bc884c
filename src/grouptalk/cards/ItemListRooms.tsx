import type { LobbyRoom } from '@/core/store/groupTalk/lobbyRooms';

/** A room in the lobby. */
export function ItemListRooms(_: { item: LobbyRoom }) {
  return null;
}
