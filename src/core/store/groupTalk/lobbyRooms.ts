import type { GroupRoom } from '../../model/communityRoom';
import { FilterTypeT } from '../../model/communityRoomEnums';

/** A room of the lobby. Until the first page is there, empty ones hold the places. */
export type LobbyRoom = Partial<GroupRoom>;

/** Rooms without a key of their own come last. */
const orderOf = ({ sortBy }: LobbyRoom): number => sortBy ?? Number.POSITIVE_INFINITY;

const compare = (a: number, b: number): number => (a === b ? 0 : a < b ? -1 : 1);

/** A room that was created, started or changed. The filter says whether a new one belongs into the list. */
export function withRoom(rooms: LobbyRoom[], room: LobbyRoom & { userId: number }, filter: FilterTypeT): LobbyRoom[] {
  const changed = rooms.map((other) => (other.id === room.id ? room : other));
  const isWanted = filter === FilterTypeT.ALL || room.userId === room.ownerId;
  if (isWanted && !changed.includes(room)) changed.push(room);
  return changed.sort((a, b) => compare(orderOf(a), orderOf(b)));
}
