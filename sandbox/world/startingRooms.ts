/*
 * Turns each line of `ROOM_TEXTS` into a group room, with times counted from `now`. The people in
 * a line are looked up by name among the accounts, so these must exist first. Rooms whose time has
 * come get their members here; pending ones keep only host and reminders.
 */
import { RoleMemberT, RoomStatusT } from '../../src/core/model/communityRoomEnums.ts';
import type { Accounts } from './accounts.ts';
import { memberOf, newCommunityRoom } from './communityRoom.ts';
import type { GroupRoom } from './communityRoom.ts';
import { ROOM_TEXTS } from './communityRoomTexts.ts';

const FIRST_ID = 0x5f00000000000001n;

function readRoom({ learners }: Accounts, now: number, line: string, at: number): GroupRoom[] {
  const [title = '', level, topic, minutes, speaking = '', listening = '', reminded = '', special = ''] = line
    .split('|')
    .map((cell) => cell.trim());
  const people = (names: string) =>
    names.split(', ').flatMap((name) => [...learners.values()].find(({ record }) => record.name === name) ?? []);
  // Unknown names drop out, so the first one found is the host. Without any, the line gives no
  // room.
  const [host, ...speakers] = people(speaking);
  if (!host) return [];
  // Minutes may be negative: -10 is a room that has run for ten minutes.
  const time = now + Number(minutes) * 60;
  const runs = time <= now;
  // The line's position makes the id: 16 hex digits, filled up to 24.
  const room = newCommunityRoom((FIRST_ID + BigInt(at)).toString(16).padEnd(24, '0'), host, {
    title,
    topicId: topic ? Number(topic) : null,
    allowRaise: special !== 'no hands',
    password: special.startsWith(':') ? special.slice(1) : undefined,
    level: Number(level),
    // As if chosen: at a time that ends with 0 or 5.
    scheduleAt: runs ? null : Math.round(time / 300) * 300,
  });
  room.reminders = new Set(people(reminded).map(({ record }) => record.id));
  if (room.status === RoomStatusT.PENDING) return [room];
  room.start_at = time;
  room.speakers = [
    memberOf(host, RoleMemberT.OWNER, time),
    ...speakers.map((speaker) => memberOf(speaker, RoleMemberT.USER, time)),
  ];
  room.audiences = people(listening).map((listener) => memberOf(listener, RoleMemberT.USER, time));
  return [room];
}

export const startingRooms = (accounts: Accounts, now: number): GroupRoom[] =>
  ROOM_TEXTS.trim()
    .split('\n')
    .flatMap((line, at) => readRoom(accounts, now, line, at));
