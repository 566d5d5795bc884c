import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { Connectivity } from './Connectivity';

let connectivity: Connectivity;

beforeEach(() => {
  vi.useFakeTimers();
  connectivity = new Connectivity();
  connectivity.start();
});

afterEach(() => vi.useRealTimers());

test('what happens in the first seconds shows only if it lasts', () => {
  connectivity.report(false);
  vi.advanceTimersByTime(4999);
  expect(connectivity.status.get()).toBe('idle');
  vi.advanceTimersByTime(1);
  expect(connectivity.status.get()).toBe('waiting');
});

test('a connection lost while its return is still being told is told next', () => {
  vi.advanceTimersByTime(5000);
  connectivity.report(false);
  connectivity.report(null);
  expect(connectivity.status.get()).toBe('reconnected');
  connectivity.report(false);
  vi.advanceTimersByTime(2999);
  expect(connectivity.status.get()).toBe('reconnected');
  vi.advanceTimersByTime(1);
  expect(connectivity.status.get()).toBe('waiting');
});
