import { TEACHERS } from '../library/teachers.ts';
import { isActive } from './bookingState.ts';
import { HALF_HOUR_SECONDS } from './spans.ts';
import type { World } from './world.ts';

const DAYS = 7;
/** Teachers are there from 7 to 22 o'clock in Vietnam. */
const OPENS = 0;
const CLOSES = 15;

const isOpen = (at: number) => {
  const hour = Math.floor(at / 3600) % 24;
  return hour >= OPENS && hour < CLOSES;
};
const worksAt = (teacherId: number, at: number) => (teacherId * 7 + at / HALF_HOUR_SECONDS) % 3 !== 0;

const taken = (world: World, teacherId: number, at: number) =>
  [...world.accounts.learners.values()].some(({ bookings }) =>
    bookings.some((booking) => booking.moderatorId === teacherId && booking.startAt === at && isActive(booking)),
  );

/** The starts (Unix seconds) at which a teacher can be booked, from an hour from now. */
export function freeSlots(world: World, teacherId: number): number[] {
  const isWorking = TEACHERS.some(({ id }) => id === teacherId);
  const first = Math.ceil((Date.now() / 1000 + 3600) / HALF_HOUR_SECONDS) * HALF_HOUR_SECONDS;
  return Array.from({ length: DAYS * 48 }, (_, step) => first + step * HALF_HOUR_SECONDS).filter(
    (at) => isWorking && isOpen(at) && worksAt(teacherId, at) && !taken(world, teacherId, at),
  );
}

/** The starts at which anybody can be booked. */
export const allSlots = (world: World): number[] =>
  [...new Set(TEACHERS.flatMap(({ id }) => freeSlots(world, id)))].sort((a, b) => a - b);
