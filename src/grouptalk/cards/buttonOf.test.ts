import { expect, test } from 'vitest';

import { buttonOf } from './buttonOf';

const NOW = 1_700_000_000_000;
const ME = 7;
const inSeconds = (seconds: number) => NOW / 1000 + seconds;

test.each([
  ['a room that runs', { isEnable: true }, 8, null, 'join'],
  ["somebody else's, planned", { isEnable: false }, 8, inSeconds(60), 'bell'],
  ['the own one, in 20 minutes', { isEnable: false }, ME, inSeconds(1200), 'early'],
  ['the own one, in 15 minutes', { isEnable: false }, ME, inSeconds(900), 'early'],
  ['the own one, in 14:59', { isEnable: false }, ME, inSeconds(899), 'join'],
  ['the own one, overdue', { isEnable: false }, ME, inSeconds(-60), 'join'],
  ['the own one, without a time', { isEnable: false }, ME, null, 'join'],
])('%s', (_, offered, ownerId, scheduleAt, button) =>
  expect(buttonOf(offered, { ownerId, scheduleAt }, ME, NOW)).toBe(button),
);
