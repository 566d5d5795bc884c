/*
 * Keeps the list of group rooms and moves learners in, out and between the seats of a room. Entry
 * runs through join, which checks the rules, takes the learner out of an earlier running room,
 * seats them and starts a planned room if needed. Changes then go out twice: as events under
 * topics for the apps, and as direct calls to the watchers. Closed rooms stay in the list, so
 * lookups go by status as well as by id or member.
 */
import { randomBytes } from 'node:crypto';

import { RoleMemberT, RoomStatusT } from '../../src/core/model/communityRoomEnums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { CommunityMember } from '../../src/core/model/records.ts';
import { Refusal } from '../http/refusal.ts';
import { communityRoomRecord } from '../views/communityRoomRecord.ts';
import { mayStart, memberOf, newCommunityRoom, seconds } from './communityRoom.ts';
import type { GroupRoom, NewRoom } from './communityRoom.ts';
import type { WorldEvents } from './events.ts';
import type { Learner } from './learner.ts';

/** Told of every event of a room, and whom it is about. */
type Watcher = (event: string, room: GroupRoom, learnerId?: number) => void;

/** The group rooms: who is inside in which role, and the events that tell everybody else. */
export class CommunityRooms {
  /**
   * The array given to the constructor is kept, not copied, so create also changes it for whoever
   * passed it in. New rooms go to the front.
   */
  readonly all: GroupRoom[];
  private readonly events: WorldEvents;
  private readonly watchers = new Set<Watcher>();

  constructor(events: WorldEvents, all: GroupRoom[]) {
    this.events = events;
    this.all = all;
  }

  watch(watcher: Watcher): void {
    this.watchers.add(watcher);
  }

  /**
   * A closed room is refused with the same code as an unknown one; only the text differs. A room
   * that is still waiting is returned.
   */
  get(id: string): GroupRoom {
    const room = this.all.find((item) => item.id === id);
    if (!room) throw new Refusal('This room does not exist.', ERROR_CODE.ROOM_NOT_FOUND);
    if (room.status === RoomStatusT.CLOSE) throw new Refusal('This room has ended.', ERROR_CODE.ROOM_NOT_FOUND);
    return room;
  }

  /** The room in which a learner is now. */
  of(learnerId: number): GroupRoom | undefined {
    return this.all.find((room) => room.status === RoomStatusT.RUNNING && this.member(room, learnerId));
  }

  member(room: GroupRoom, learnerId: number): CommunityMember | undefined {
    return [...room.speakers, ...room.audiences].find(({ user_id }) => user_id === learnerId);
  }

  /**
   * The host is not seated here: the new room has no members until somebody passes through join.
   */
  create(owner: Learner, wanted: NewRoom): GroupRoom {
    const room = newCommunityRoom(randomBytes(12).toString('hex'), owner, wanted);
    this.all.unshift(room);
    this.announce('room_created', room);
    return room;
  }

  /** The host's coming starts a room that was planned. */
  join(room: GroupRoom, learner: Learner, password: string): void {
    const { id } = learner.record;
    // Joining twice changes nothing and sends no event. It also means that the room left below is
    // never this one.
    if (this.member(room, id)) return;
    // This must come before leaving the other room: it throws on refusal, and the learner then
    // keeps the seat they had.
    this.checkEntry(room, id, password);
    const other = this.of(id);
    // False keeps a host's departure from ending the other room for those still inside, but it
    // closes all the same if nobody remains.
    if (other) this.leave(other, learner, false);
    const owns = room.owner_id === id;
    const member = memberOf(learner, owns ? RoleMemberT.OWNER : RoleMemberT.USER);
    // Hosts come first, also when they come back.
    if (owns) room.speakers.unshift(member);
    else {
      room.audiences.push(member);
      // Remembered from the moment of entry, and neither leave nor remove takes the id out again,
      // so the rating can follow later.
      room.toRate.add(id);
    }
    // Only the host gets here while the room is pending, because checkEntry turns everybody else
    // away.
    if (room.status === RoomStatusT.PENDING) {
      room.status = RoomStatusT.RUNNING;
      room.start_at = seconds();
      this.announce('room_started', room);
    }
    this.tell(room, 'user_joined', { ...member, message: `${member.name} has joined the room.` });
  }

  leave(room: GroupRoom, learner: Learner, endRoom: boolean): void {
    const { id, name } = learner.record;
    if (!this.member(room, id)) return;
    // Removal precedes the event, so the lists sent to the lobby no longer hold this learner, and
    // the count below is of those who remain.
    this.remove(room, id);
    this.tell(room, 'user_left', { user_id: id, message: `${name} has left the room.` });
    const isEmpty = room.speakers.length + room.audiences.length === 0;
    if (isEmpty || (endRoom && room.owner_id === id)) this.close(room);
  }

  /**
   * The member lists are left as they are; a closed room stops counting as somebody's present room
   * because of() asks for the running status.
   */
  close(room: GroupRoom): void {
    room.status = RoomStatusT.CLOSE;
    room.end_at = seconds();
    const reason = { en: 'The host has ended the room.', vi: 'Chủ phòng đã kết thúc phòng.' };
    const payload = { community_room_id: room.id, room_id: room.id, status: room.status, reason };
    this.events.emit(`community-room/${room.id}/closed`, payload);
    this.events.emit('community-room-lobby/room_closed', payload);
    this.watchers.forEach((watch) => watch('closed', room));
  }

  /**
   * Raised hand and invitation go with the seat. Nothing is announced here, so the caller has to
   * follow with tell.
   */
  remove(room: GroupRoom, learnerId: number): void {
    const stays = ({ user_id }: { user_id: number }) => user_id !== learnerId;
    room.speakers = room.speakers.filter(stays);
    room.audiences = room.audiences.filter(stays);
    room.hands = room.hands.filter(stays);
    room.invited.delete(learnerId);
  }

  /** Moves a member between the speakers and the listeners. */
  seat(room: GroupRoom, member: CommunityMember, speaking: boolean): void {
    // Clearing the old seat first keeps a member from standing in both lists, and also drops their
    // raised hand and invitation.
    this.remove(room, member.user_id);
    (speaking ? room.speakers : room.audiences).push(member);
  }

  /** Tells the people inside, and the lobby, which shows who is inside. */
  tell(room: GroupRoom, event: string, payload: { user_id?: number; [field: string]: unknown }): void {
    room.version += 1;
    const place = { room_id: room.id, community_room_id: room.id };
    // The room's ids are spread last, so a payload field of the same name cannot replace them.
    this.events.emit(`community-room/${room.id}/${event}`, { ...payload, ...place });
    const { speakers, audiences } = room;
    this.events.emit(`community-room-lobby-updated/${room.id}/room_updated`, { ...place, speakers, audiences });
    this.watchers.forEach((watch) => watch(event, room, payload.user_id));
  }

  private checkEntry(room: GroupRoom, learnerId: number, password: string): void {
    const owns = room.owner_id === learnerId;
    if (room.kicked.has(learnerId)) {
      throw new Refusal(
        'You were removed from this room and cannot join it again.',
        ERROR_CODE.COMMUNITY_ROOM_USER_CAN_NOT_JOIN_CAUSE_KICKING,
      );
    }
    // A host with 20 minutes to go is refused, as 1200 seconds exceed the 900 allowed; with 10
    // minutes left, 600 pass.
    if (room.status === RoomStatusT.PENDING && !(owns && mayStart(room))) {
      throw new Refusal(
        owns ? 'You can start your room 15 minutes before its time.' : 'This room has not started yet.',
        ERROR_CODE.COMMUNITY_ROOM_INVALID_TIME_TO_JOIN_ROOM,
      );
    }
    // An undefined password marks a public room, where whatever was typed is ignored.
    if (room.password !== undefined && !owns && room.password !== password) {
      throw new Refusal('The password is not right.', ERROR_CODE.COMMUNITY_ROOM_INVALID_PASSWORD);
    }
  }

  private announce(event: 'room_created' | 'room_started', room: GroupRoom): void {
    this.events.emit(`community-room-lobby/${event}`, { room: communityRoomRecord(room) });
    this.watchers.forEach((watch) => watch(event, room, room.owner_id));
  }
}
