import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { serviceClock } from './serviceClock';

const HOUR_MS = 3_600_000;

let serviceTime: number;
let travels: number;

const pass = (milliseconds: number) => {
  serviceTime += milliseconds;
  vi.setSystemTime(Date.now() + milliseconds);
};

/** The service writes its whole seconds halfway between question and answer. */
function ask(): void {
  const askedAt = Date.now();
  pass(travels / 2);
  const headers = `date: ${new Date(serviceTime).toUTCString()}`;
  pass(travels / 2);
  serviceClock.set(headers, askedAt);
}

const error = () => serviceClock.now() - serviceTime;

beforeEach(() => {
  vi.useFakeTimers({ now: 1_800_000_000_700, toFake: ['Date'] });
  serviceTime = Date.now() - 2 * HOUR_MS - 345;
  travels = 80;
});
afterEach(() => void vi.useRealTimers());

test('each answer brings the clock nearer to the truth, and none takes it away again', () => {
  let before = Infinity;
  for (let count = 0; count < 100; count++) {
    ask();
    expect(Math.abs(error())).toBeLessThanOrEqual(before);
    before = Math.abs(error());
    travels = count % 7 === 0 ? 5000 : 80;
    pass(337);
  }
  expect(before).toBeLessThan(100);
});

test('a device whose clock is set meanwhile is followed with the next answer', () => {
  for (const hours of [2, -5]) {
    vi.setSystemTime(Date.now() + hours * HOUR_MS);
    ask();
    expect(Math.abs(error())).toBeLessThan(1100);
  }
});
