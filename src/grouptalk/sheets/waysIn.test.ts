import { expect, test } from 'vitest';

import { waysIn } from './waysIn';

const join = { action: 'join', isEnable: true };
const closed = { action: 'join', isEnable: false };
const share = { action: 'share', isEnable: true };

test.each([
  ['an open room of somebody else', [join], 2, { button: { label: 'Join', isOwn: false } }],
  ['an open room of the learner', [join], 1, { button: { label: 'Start the room', isOwn: true } }],
  ['a room that opens later', [closed], 2, { canRemind: true }],
  ['a room of the learner that opens later', [closed], 1, { canRemind: false }],
  ['a room whose first button is another one', [share, join], 2, { canRemind: true }],
  ['a room without buttons', [], 2, { canRemind: true }],
])('%s', (_, buttons, ownerId, ways) => expect(waysIn({ buttons, ownerId }, 1)).toEqual(ways));
