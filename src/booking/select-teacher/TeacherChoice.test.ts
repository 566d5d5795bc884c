import { expect, test, vi } from 'vitest';

import { ApiError } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import type { Envelope } from '@/core/model/records';
import { later } from '@/core/testing/later';

import { type Lesson, lessonOf } from './lesson';
import { TeacherChoice } from './TeacherChoice';

const [maria, james] = [501, 502].map((id) => ({ id })) as [ModeratorSummary, ModeratorSummary];
const DONE: Envelope<unknown> = { error_code: 0, data: null };

function makeChoice(lesson: Lesson = lessonOf({ hashtagID: 5 })) {
  const neighbours = {
    room: { onRequestJoin: vi.fn(async () => undefined as void), onCancelSearch: vi.fn() },
    bookings: { checkBookingCondition: vi.fn(async () => DONE), resetPlanLessonTrial: vi.fn().mockResolvedValue(DONE) },
    refresh: vi.fn(),
    tell: vi.fn(),
    offerUpgrade: vi.fn(),
    leave: vi.fn(),
  };
  return { choice: new TeacherChoice(lesson, neighbours), ...neighbours };
}

const noSessions = new ApiError('None left', ERROR_CODE.ROOM_USER_JOINING_NATIVE_OVER_TIME);
const busy = new ApiError('Busy', ERROR_CODE.MODERATOR_IS_BUSY);

test.each([
  ['start', noSessions, 'an upgrade', { offerUpgrade: 1, tell: 0, refresh: 0 }],
  ['start', busy, 'the reason and the teachers as they are now', { offerUpgrade: 0, tell: 1, refresh: 1 }],
  ['book', noSessions, 'an upgrade', { offerUpgrade: 1, tell: 0, refresh: 0 }],
  ['book', busy, 'the reason', { offerUpgrade: 0, tell: 1, refresh: 0 }],
] as const)('to %s, refused with %s, shows %s', async (what, error, _, calls) => {
  const { choice, room, bookings, ...seen } = makeChoice();
  room.onRequestJoin.mockRejectedValueOnce(error);
  bookings.checkBookingCondition.mockRejectedValueOnce(error);
  await choice[what](maria);
  const counts = Object.keys(calls).map((name) => [name, seen[name as keyof typeof calls].mock.calls.length]);
  expect(Object.fromEntries(counts)).toEqual(calls);
  expect(choice.state.get()).toEqual({ starting: undefined, checking: undefined });
});

test('the times are those of the teacher of "Book now", also when a lesson with another one is asked for', async () => {
  const { choice, room, bookings } = makeChoice();
  const check = later<typeof DONE>();
  bookings.checkBookingCondition.mockReturnValueOnce(check.promise);
  const booked = choice.book(maria);
  void choice.book(james);
  await Promise.all([choice.start(james), choice.start(maria)]);
  check.give(DONE);
  await booked;
  expect(choice.state.get().booking?.teacher).toBe(maria);
  expect(bookings.checkBookingCondition).toHaveBeenCalledTimes(1);
  expect(room.onRequestJoin).toHaveBeenCalledTimes(1);
});

test('whoever leaves the page while a teacher is asked for is not called', async () => {
  const { choice, room } = makeChoice();
  const request = later<void>();
  room.onRequestJoin.mockReturnValueOnce(request.promise);
  const started = choice.start(maria);
  choice.end();
  expect(room.onCancelSearch).toHaveBeenCalledTimes(1);
  request.give();
  await started;
  choice.end();
  expect(room.onCancelSearch).toHaveBeenCalledTimes(1);
});

test('a first lesson that is chosen anew leads back to its beginning, unless the service refuses', async () => {
  const { choice, bookings, leave, tell } = makeChoice(lessonOf({ isTrialLesson: true, userPlanId: 9 }));
  bookings.resetPlanLessonTrial.mockResolvedValueOnce({ ...DONE, error_code: 7 });
  await choice.book(maria);
  expect([leave, tell].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await choice.book(maria);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(choice.state.get().booking).toBeUndefined();
});
