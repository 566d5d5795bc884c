import { expect, test } from 'vitest';

import type { GroupRoom } from '@/core/model/communityRoom';

import { entriesOf } from './entriesOf';

const FRIENDS = 'customComponent';

test.each([
  [[], []],
  [
    ['a', 'b'],
    ['a', 'b', FRIENDS],
  ],
  [
    ['a', 'b', 'c', 'd', 'e', 'a'],
    ['a', 'b', 'c', 'd', FRIENDS, 'e'],
  ],
])('%j are listed as %j', (rooms, entries) =>
  expect(entriesOf(rooms.map((id) => ({ id }) as GroupRoom)).map(({ id }) => id)).toEqual(entries),
);
