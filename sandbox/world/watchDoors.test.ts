/*
 * Runs `watchDoors` on fake time against one confirmed booking and collects the topics of all
 * events.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { watchDoors } from './watchDoors.ts';
import { createWorld, seconds } from './world.ts';

const MINUTE_MS = 60_000;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('tells the learner when the door of a booked lesson opens and when the lesson is over, until its world ends', () => {
  const world = createWorld();
  const heard: string[] = [];
  world.events.on((topic) => heard.push(topic));
  const status = RegistrationTopicStatus.MOD_CONFIRMED;
  const booking = { id: 7, topicId: 33, moderatorId: 501, startAt: seconds() + 10 * 60, status };
  world.accounts.learners.get(1004)!.bookings.unshift(booking);
  const end = watchDoors(world);

  // The lesson starts in 10 minutes and its door opens 5 minutes before, so 4.9 is just too early
  // and 5.1 just late enough.
  vi.advanceTimersByTime(4.9 * MINUTE_MS);
  expect(heard).toEqual([]);
  vi.advanceTimersByTime(0.2 * MINUTE_MS);
  expect(heard).toEqual(['global/user/1004/ui_block_changed']);
  vi.advanceTimersByTime(31 * MINUTE_MS);
  expect(heard).toHaveLength(2);

  end();
  // A start right now would open the door again, so silence proves that the timer has stopped.
  booking.startAt = seconds();
  vi.advanceTimersByTime(MINUTE_MS);
  expect(heard).toHaveLength(2);
});
