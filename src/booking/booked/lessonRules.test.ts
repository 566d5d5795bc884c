import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { serviceClock } from '@/core/http';
import { RegistrationTopicStatus as Status } from '@/core/model/enums';

import { isConfirmed, refundDeadline } from './lessonRules';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2027, 0, 30, 12), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['later today', new Date(2027, 0, 30, 18), '17:30, Today'],
  ['just after midnight', new Date(2027, 0, 31, 0, 10), '23:40, Today'],
  ['tomorrow', new Date(2027, 0, 31, 9), '08:30, Tomorrow'],
  ['at the first minute of a month', new Date(2027, 1, 2), '23:30, 01 Feb'],
  ['in twenty minutes', new Date(2027, 0, 30, 12, 20), undefined],
])('a lesson %s gives its session back until its deadline', (_, start, deadline) =>
  expect(refundDeadline(start.getTime() / 1000)).toBe(deadline),
);

test('a device that is twenty minutes behind promises no refund that is not given', () => {
  serviceClock.set(`date: ${new Date(2027, 0, 30, 12, 20).toUTCString()}`);
  expect(refundDeadline(+new Date(2027, 0, 30, 12, 40) / 1000)).toBeUndefined();
});

test('a lesson is confirmed once its teacher has agreed, and while it runs', () => {
  const confirmed = Object.entries(Status).filter(([, status]) => isConfirmed({ status }));
  expect(confirmed.map(([name]) => name)).toEqual(['ARRANGED', 'CALLING', 'JOINED_ROOM', 'MOD_CONFIRMED']);
});
