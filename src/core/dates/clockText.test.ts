/*
 * Checks `clockSpan` around the nights of a clock change, where start and end can fall on
 * different sides of it.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { clockSpan } from './clockText';

afterEach(() => void vi.unstubAllEnvs());

test.each([
  ['America/New_York', '2026-11-01T04:30Z', '00:30 - 00:55'],
  ['America/New_York', '2026-11-01T04:50Z', '00:50 - 01:15 EDT'],
  ['America/New_York', '2026-11-01T05:00Z', '01:00 - 01:25 EDT'],
  ['America/New_York', '2026-11-01T05:50Z', '01:50 EDT - 01:15 EST'],
  ['America/New_York', '2026-11-01T06:00Z', '01:00 - 01:25 EST'],
  ['America/New_York', '2026-11-01T06:50Z', '01:50 EST - 02:15'],
  ['America/New_York', '2026-11-01T07:00Z', '02:00 - 02:25'],
  ['America/New_York', '2027-03-14T06:50Z', '01:50 - 03:15'],
  ['Europe/Berlin', '2027-10-31T00:00Z', '02:00 - 02:25 GMT+2'],
  ['Europe/Berlin', '2027-10-31T01:00Z', '02:00 - 02:25 GMT+1'],
  ['Australia/Lord_Howe', '2027-04-03T14:30Z', '01:30 - 01:55 GMT+11'],
  ['Asia/Ho_Chi_Minh', '2026-11-01T05:00Z', '12:00 - 12:25'],
])('in %s a lesson of %s is at %s', (zone, start, text) => {
  vi.stubEnv('TZ', zone);
  // 25 minutes after 05:50Z is 06:15Z. In New York the first is still 01:50 EDT and the second
  // already 01:15 EST, so the end reads earlier and both zones are needed.
  expect(clockSpan(Date.parse(start), Date.parse(start) + 25 * 60_000)).toBe(text);
});
