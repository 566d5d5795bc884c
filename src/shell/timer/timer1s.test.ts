import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { serviceClock } from '@/core/http';

import { runTimer1s, useTimer1s } from './timer1s';

beforeEach(() => void vi.useFakeTimers({ now: 1_800_000_000_400 }));
afterEach(() => void vi.useRealTimers());

test('each second is shown once, also while answers set the clock right', () => {
  const shown: number[] = [];
  const stop = runTimer1s();
  useTimer1s().on(() => shown.push(Math.floor(serviceClock.now() / 1000)));
  for (let count = 0; count < 40; count++) {
    vi.advanceTimersByTime(270);
    // The service is 0.85 seconds ahead of the device.
    serviceClock.set(`date: ${new Date(Date.now() + 850).toUTCString()}`);
  }
  stop();
  expect(shown.length).toBeGreaterThan(9);
  expect(shown).toEqual(shown.map((_, place) => shown[0]! + place));
});
