import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { RoomMember } from '../../src/core/model/roomRecords.ts';
import { invalid, Refusal } from '../http/refusal.ts';
import type { Topic } from '../library/library.ts';
import { topicFields } from './room.ts';
import type { Room } from './room.ts';
import type { Rooms } from './rooms.ts';

/** What a teacher changes while a lesson goes on. */

const LONGEST_SECONDS = 24 * 60 * 60;

/** The learner's rights in the room. */
export function allow(rooms: Rooms, room: Room, rights: Partial<RoomMember>): void {
  room.record.members = room.record.members.map((member) => ({ ...member, ...rights }));
  rooms.tellMembers(room, 'member_status_changed');
}

export function chooseTopic(rooms: Rooms, room: Room, topic: Topic): void {
  room.plan.topic = topic;
  Object.assign(room.record, topicFields(topic));
  rooms.tellRecord(room);
}

export function changeEnd(rooms: Rooms, room: Room, left: number): void {
  if (room.startedAt === undefined) throw new Refusal('This lesson has not begun.', ERROR_CODE.ROOM_NOT_AVAILABLE);
  if (left < 0 || left > LONGEST_SECONDS) throw invalid('A lesson ends within a day.');
  rooms.endIn(room, left);
  rooms.tellRecord(room);
}
