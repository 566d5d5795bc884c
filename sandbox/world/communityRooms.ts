import { randomBytes } from 'node:crypto';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { CommunityMember, CommunityRoom } from '../../src/core/model/records.ts';
import { Refusal } from '../http/refusal.ts';
import type { WorldEvents } from './events.ts';
import type { Learner } from './learner.ts';

export const Role = { OWNER: 1, ADMIN: 2, USER: 3 } as const;
export const RoomStatus = { PENDING: 0, RUNNING: 1, CLOSED: 2 } as const;

type Kept = 'is_subscribed' | 'reminder_counter' | 'buttons' | 'sort_by' | 'member_count' | 'share_link';

export interface Room extends Omit<CommunityRoom, Kept> {
  password?: string;
  kicked: Set<number>;
  reminders: Set<number>;
  /** Everybody who was inside and has not rated the room yet. */
  toRate: Set<number>;
  invited: Set<number>;
}

export interface NewRoom {
  title: string;
  topicId: number | null;
  allowRaise: boolean;
  password?: string;
  level: number;
  scheduleAt: number | null;
}

const now = () => Math.floor(Date.now() / 1000);

export const memberOf = ({ record }: Learner, role: CommunityMember['role'], joined_at = now()): CommunityMember => ({
  user_id: record.id,
  name: record.name ?? 'Learner',
  avatar: record.avatar ?? '',
  country: record.country ?? 'VN',
  level: record.level,
  joined_at,
  role,
  allow_camera: role === Role.OWNER,
});

/** The group rooms: who is inside in which role, and the events that tell everybody else. */
export class CommunityRooms {
  readonly all: Room[];
  private readonly events: WorldEvents;

  constructor(events: WorldEvents, all: Room[]) {
    this.events = events;
    this.all = all;
  }

  get(id: string): Room {
    const room = this.all.find((item) => item.id === id && item.status !== RoomStatus.CLOSED);
    if (!room) throw new Refusal('This room does not exist any more.', ERROR_CODE.ROOM_NOT_FOUND);
    return room;
  }

  /** The room in which a learner is now. */
  of(learnerId: number): Room | undefined {
    return this.all.find((room) => room.status === RoomStatus.RUNNING && this.member(room, learnerId));
  }

  member(room: Room, learnerId: number): CommunityMember | undefined {
    return [...room.speakers, ...room.audiences].find(({ user_id }) => user_id === learnerId);
  }

  create(owner: Learner, wanted: NewRoom): Room {
    const id = randomBytes(12).toString('hex');
    const room: Room = {
      id,
      topic_title: wanted.title,
      topic_id: wanted.topicId,
      start_at: wanted.scheduleAt === null ? now() : null,
      schedule_at: wanted.scheduleAt,
      end_at: null,
      allow_raise: wanted.allowRaise,
      type: wanted.password === undefined ? 1 : 2,
      password: wanted.password,
      status: wanted.scheduleAt === null ? RoomStatus.RUNNING : RoomStatus.PENDING,
      recommend_level: wanted.level,
      owner_id: owner.record.id,
      owner_name: owner.record.name ?? 'Learner',
      owner_avatar: owner.record.avatar ?? '',
      country: owner.record.country ?? 'VN',
      speakers: [],
      audiences: [],
      member_raise_hand: [],
      invite_code: id.slice(0, 8),
      version: 1,
      kicked: new Set(),
      reminders: new Set(),
      toRate: new Set(),
      invited: new Set(),
    };
    this.all.unshift(room);
    return room;
  }

  join(room: Room, learner: Learner, password: string): void {
    const { id } = learner.record;
    const owns = room.owner_id === id;
    if (room.kicked.has(id)) {
      throw new Refusal('You were removed from this room.', ERROR_CODE.COMMUNITY_ROOM_USER_CAN_NOT_JOIN_CAUSE_KICKING);
    }
    if (room.password !== undefined && !owns && room.password !== password) {
      throw new Refusal('The password is not right.', ERROR_CODE.COMMUNITY_ROOM_INVALID_PASSWORD);
    }
    if (room.status === RoomStatus.PENDING) {
      if (!owns)
        throw new Refusal('This room has not started yet.', ERROR_CODE.COMMUNITY_ROOM_INVALID_TIME_TO_JOIN_ROOM);
      room.status = RoomStatus.RUNNING;
      room.start_at = now();
    }
    const other = this.of(id);
    if (other && other !== room) this.leave(other, learner, false);
    if (this.member(room, id)) return;
    const member = memberOf(learner, owns ? Role.OWNER : Role.USER);
    (owns ? room.speakers : room.audiences).push(member);
    if (!owns) room.toRate.add(id);
    this.tell(room, 'user_joined', { ...member, message: `${member.name} has joined the room.` });
  }

  leave(room: Room, learner: Learner, endRoom: boolean): void {
    const { id, name } = learner.record;
    if (!this.member(room, id)) return;
    this.remove(room, id);
    this.tell(room, 'user_left', { user_id: id, message: `${name} has left the room.` });
    const isEmpty = room.speakers.length + room.audiences.length === 0;
    if (isEmpty || (endRoom && room.owner_id === id))
      this.close(room, 'The host has ended the room.', 'Chủ phòng đã kết thúc phòng.');
  }

  close(room: Room, en: string, vi: string): void {
    room.status = RoomStatus.CLOSED;
    room.end_at = now();
    const payload = { community_room_id: room.id, status: room.status, reason: { en, vi } };
    this.events.emit(`community-room/${room.id}/closed`, payload);
    this.events.emit('community-room-lobby/room_closed', { ...payload, room_id: room.id, room: { id: room.id } });
  }

  remove(room: Room, learnerId: number): void {
    const stays = ({ user_id }: CommunityMember) => user_id !== learnerId;
    room.speakers = room.speakers.filter(stays);
    room.audiences = room.audiences.filter(stays);
    room.member_raise_hand = room.member_raise_hand.filter((id) => id !== learnerId);
  }

  /** Moves a member between the speakers and the listeners. */
  seat(room: Room, learnerId: number, speaking: boolean): CommunityMember {
    const member = this.member(room, learnerId);
    if (!member) throw new Refusal('This person is not in the room.', ERROR_CODE.COMMUNITY_ROOM_INVALID_MEMBER);
    this.remove(room, learnerId);
    (speaking ? room.speakers : room.audiences).push(member);
    return member;
  }

  /** Tells the people inside, and the lobby, which shows who is inside. */
  tell(room: Room, event: string, payload: Record<string, unknown>): void {
    room.version += 1;
    const place = { room_id: room.id, community_room_id: room.id };
    this.events.emit(`community-room/${room.id}/${event}`, { ...payload, ...place });
    const { speakers, audiences } = room;
    this.events.emit(`community-room-lobby-updated/${room.id}/room_updated`, { ...place, speakers, audiences });
  }

  announce(event: 'room_created' | 'room_started', room: unknown): void {
    this.events.emit(`community-room-lobby/${event}`, { room });
  }
}
