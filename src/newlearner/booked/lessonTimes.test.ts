import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { $t } from '@/i18n';

import { formattedTime } from './formattedTime';
import { timeLeft } from './timeLeft';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 0, 31, 23, 30), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test.each([
  [new Date(2027, 0, 31, 23, 55), '23:55 - Today'],
  [new Date(2027, 1, 1, 9, 5), '09:05 - Tomorrow'],
  [new Date(2027, 1, 2), '00:00 - 02/02/2027'],
  [new Date(2026, 0, 31, 23, 55), '23:55 - 31/01/2026'],
])('a lesson at %s begins "%s"', (start, text) => expect(formattedTime(start.getTime() / 1000)).toBe(text));

test.each([
  [25 * 3600, '25 Hours 00 Minute 00 Second'],
  [100 * 3600 + 61, '100 Hours 01 Minute 01 Second'],
  [7322, '02 Hours 02 Minutes 02 Seconds'],
  [0, '00 Hour 00 Minute 00 Second'],
  [-5, '00 Hour 00 Minute 00 Second'],
])('%i seconds read "%s"', (seconds, text) =>
  expect(
    timeLeft(seconds)
      .map(({ digits, unit }) => `${digits} ${$t(unit)}`)
      .join(' '),
  ).toBe(text),
);
