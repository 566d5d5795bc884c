/*
 * Checks the labels around a turn of the year, with noon of 31 December as now.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { getDayEstimate } from './getDayEstimate';

afterEach(() => void vi.useRealTimers());

test('a day has a name when it is near', () => {
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 12) });
  // 30 December lies in the same week, yet gets its date.
  expect(
    [new Date(2026, 11, 31, 23, 59), new Date(2027, 0, 1), new Date(2026, 11, 30, 9, 5)].map((date) =>
      getDayEstimate(date.getTime()),
    ),
  ).toEqual(['23:59, Today', '00:00, Tomorrow', '09:05, 30/12/2026']);
});
