import { expect, it } from 'vitest';

import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { createWorld, seconds } from '../world/world.ts';
import { keepBooks } from './bookkeeping.ts';
import { planBooked } from './plans.ts';

it('lets the learner of a booked lesson come back until it is over', () => {
  const world = createWorld();
  keepBooks(world);
  const learner = world.accounts.learners.get(1004)!;
  const status: number = RegistrationTopicStatus.MOD_CONFIRMED;
  const booking = { id: 7, topicId: 33, moderatorId: 501, startAt: seconds() + 60, status };
  learner.bookings.unshift(booking);
  const { rooms } = world;

  const room = rooms.ask('booking-7', learner, planBooked(learner, 'booking-7')!);
  rooms.offer(room);
  rooms.accept(1004, 'booking-7');
  rooms.join(room);
  rooms.leave(1004, 'booking-7');
  expect(rooms.of(1004, 'open')).toBeUndefined();
  expect(rooms.accept(1004, 'booking-7')).toBe(room);

  rooms.close(room, 'time_up');
  expect(() => rooms.accept(1004, 'booking-7')).toThrow(/no longer available/);
  expect(booking.status).toBe(RegistrationTopicStatus.STUDIED);
  expect(learner.lessons[0]).toMatchObject({ roomId: 'booking-7', topicId: 33, moderatorId: 501 });
});
