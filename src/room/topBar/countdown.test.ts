import { expect, it } from 'vitest';

import { minutesText } from '@/core/dates/minutesText';

import { isEnding, secondsLeft } from './countdown';

const NOW = 1_700_000_000_000;

it.each([
  [1500, '25:00', false],
  [300, '05:00', false],
  [299.5, '04:59', true],
  [0.4, '00:00', true],
  [-90, '00:00', true],
  [6000, '100:00', false],
])('with %s seconds to go it shows %s', (ahead, clock, ending) => {
  const left = secondsLeft(NOW / 1000 + ahead, NOW);
  expect([minutesText(left), isEnding(left)]).toEqual([clock, ending]);
});
