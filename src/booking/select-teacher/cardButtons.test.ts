import { expect, test } from 'vitest';

import { UserLevel, UserTempLevel } from '@/core/model/enums';

import { cardButtons } from './cardButtons';

const { TEST, BEGINNER } = UserLevel;

test.each([
  ['a free teacher', 1, BEGINNER, null, { startNow: true, schedule: true }],
  ['a busy one', 2, BEGINNER, null, { startNow: false, schedule: true }],
  ['one who is away', 0, BEGINNER, null, { startNow: false, schedule: true }],
  ['a free one, before the test of the level', 1, TEST, null, { startNow: true, schedule: false }],
  ['a free one, after an own estimate', 1, TEST, UserTempLevel.BASIC, { startNow: true, schedule: true }],
])('%s offers', (_, status, level, temp_level, buttons) =>
  expect(cardButtons({ status }, { level, temp_level })).toEqual(buttons),
);
