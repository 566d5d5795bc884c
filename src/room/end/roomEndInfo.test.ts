import { expect, it } from 'vitest';

import { roomEndInfo } from './roomEndInfo';

const teacher = { id: 501, name: 'Maria Santos', avatar: '' };
const reason = { vi: 'Hết giờ', en: 'Time is up' };
const event = { id: 'r1', reason, reason_code: 'time_up', need_rate_mod: teacher };

it.each([
  ['while it goes on', { currentState: 'joined' }, undefined, undefined],
  ['when the learner leaves', { currentState: 'closed', isLeaving: true }, undefined, undefined],
  ['that the service found gone', { currentState: 'closed' }, undefined, { reasonCode: '', roomId: '' }],
  [
    'when it goes on on another device',
    { currentState: 'closed', closedRoomReason: { reason: 'elsewhere' } },
    undefined,
    { reasonCode: 'elsewhere', roomId: '' },
  ],
  [
    'when the service ends it',
    { currentState: 'closed' },
    event,
    { reason, reasonCode: 'time_up', roomId: 'r1', rateModData: teacher },
  ],
] as const)('tells of a lesson %s: %o', (_when, room, closed, info) => expect(roomEndInfo(room, closed)).toEqual(info));
