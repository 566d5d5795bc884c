import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { startLesson } from '../room/testLesson';

type Lesson = ReturnType<typeof startLesson>;

let lesson: Lesson;

beforeEach(async () => {
  vi.useFakeTimers();
  lesson = startLesson();
  await lesson.settle();
  lesson.said.length = 0;
});

afterEach(() => vi.useRealTimers());

const ring = (data: Record<string, string>) =>
  void lesson.callManager.handleRemoteMessage({ data: { action: 'ACCEPT_SCHEDULE_ROOM', ...data } });

it.each([
  ['without a record', {}, { topic_title: 'Tavo Room' }],
  ['with a broken record', { action_data: '{broken' }, {}],
])('rings for a push %s, and a room-less answer blocks no later call', async (_name, data, record) => {
  ring(data);
  expect(lesson.ringing()?.options.payload).toMatchObject(record);
  await lesson.answerCall();
  expect(lesson.service.accept).not.toHaveBeenCalled();
  ring({});
  expect(lesson.ringing()).toBeDefined();
});

it('rings for nothing but a call, and for one call at a time', () => {
  ring({ action: 'PRIVATE_ROOM_CALLING' });
  expect(lesson.ringing()).toBeUndefined();
  ring({ action_data: '{"room_id":"8"}' });
  const first = lesson.ringing();
  ring({ action_data: '{"room_id":"9"}' });
  expect(lesson.ringing()).toBe(first);
});

it('rings again after a call that nobody answered while the phone slept', async () => {
  await lesson.push('8');
  vi.setSystemTime(Date.now() + 20_000);
  await lesson.push('9');
  expect(lesson.callManager.current.get()?.roomId).toBe('9');
});

it('tells the service of a declined call, not of one that ran out', async () => {
  await lesson.push('8');
  await vi.advanceTimersByTimeAsync(20_000);
  expect([lesson.ringing(), lesson.said]).toEqual([undefined, []]);
  await lesson.push('9');
  lesson.facility.decline(lesson.ringing()?.uuid ?? '');
  expect(lesson.said).toEqual(['reject 9']);
});

it('falls silent when its room is entered by another door', async () => {
  await lesson.push('8');
  await lesson.room.onAccept('8');
  expect(lesson.ringing()).toBeUndefined();
  expect(lesson.said).toEqual(['accept 8']);
});
