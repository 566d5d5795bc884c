import { v2 } from '../http';
import type { Id } from '../model/Id';
import { CallingOffer, RoomReply } from '../model/roomRecords';

export interface RoomRequest {
  moderator_id?: number;
  role: 'user';
  schedule_id?: Id;
}

export interface HashtagRoomRequest {
  moderator_id?: number;
  role: 'user';
  roadmap_id?: Id;
  topic_hash_tag_id: Id;
}

interface RoomId {
  room_id: string;
}

export const room = {
  request: (fields: RoomRequest) => v2.post('/rooms/request', fields),
  requestHastag: (fields: HashtagRoomRequest) => v2.post('/rooms/hash-tag-request', fields),
  accept: ({ room_id }: RoomId) => v2.post('/rooms/accept', { room_id }, RoomReply),
  reject: ({ room_id }: RoomId) => v2.post('/rooms/reject', { room_id }),
  leave: ({ room_id }: RoomId) => v2.post('/rooms/leave', { room_id }),
  cancel: () => v2.post('/rooms/cancel'),
  current: () => v2.get('/rooms/current', {}, RoomReply),
  calling: () => v2.get('/rooms/current-calling', {}, CallingOffer),
};
