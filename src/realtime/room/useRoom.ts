import { useStateOf } from '@/core/State';

import { room } from '../services';
import type { RoomOperations, UseRoom } from './types';

const operations: RoomOperations = {
  onRequestJoin: (fields, hashtagId) => room.onRequestJoin(fields, hashtagId),
  onCancelSearch: () => room.onCancelSearch(),
  onAccept: (roomId) => room.onAccept(roomId),
  onReject: (roomId) => room.onReject(roomId),
  onCloseRoom: (leave) => room.onCloseRoom(leave),
  prepareForClosed: () => room.prepareForClosed(),
  reset: () => room.reset(),
  sync: () => room.sync(),
};

/** The 1-on-1 room. Handlers that outlive a drawing read `room.snapshot` of the services. */
export function useRoom(): UseRoom {
  const snapshot = useStateOf(room.snapshot);
  return { ...snapshot, ...operations, isWaitingMod: !snapshot.room?.moderator };
}
