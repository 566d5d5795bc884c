import { expect, it } from 'vitest';

import { LeaveRoomType, leaveRoomType, lockTime } from './leaveRoomType';

const speaker = { role: 'user' };
const { BOOKING, LISTEN, PENDING, RUNNING } = LeaveRoomType;

it.each([
  ['a booked lesson, also under way', { type: 2, status: 1 }, speaker, BOOKING],
  ['a lesson that is listened to', { type: 1, status: 1 }, { role: 'listener' }, LISTEN],
  ['a lesson under way', { type: 1, status: 1 }, speaker, RUNNING],
  ['a room without a teacher yet', { type: 1, status: 0 }, speaker, PENDING],
  ['a room that is hardly known', undefined, undefined, PENDING],
])('%s', (_what, room, credential, type) => expect(leaveRoomType(room, credential)).toBe(type));

it.each([
  ['60', '60s'],
  ['', ''],
  [undefined, ''],
  ['soon', ''],
])('a lock of %j is read as %j', (configured, time) => expect(lockTime(configured)).toBe(time));
