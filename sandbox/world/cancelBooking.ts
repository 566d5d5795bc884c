import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { Refusal } from '../http/refusal.ts';
import { courseById, COURSES } from '../library/courses.ts';
import { lessonOn } from '../views/topicButtons.ts';
import { activeBookings, isActive } from './bookingState.ts';
import type { Booking, Learner } from './learner.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

/** Cancellations that give the session back. */
const FREE_CANCELLATIONS = 3;
/** A later cancellation costs the session: the teacher finds nobody else so soon. */
const REFUND_UNTIL_SECONDS = 30 * 60;

/** How many lessons may still be cancelled for nothing. */
export function cancellationsLeft({ bookings }: Learner): number {
  const { REFUNDED } = RegistrationTopicStatus;
  const used = bookings.filter(({ status, cancelledWith }) => status === REFUNDED && cancelledWith === undefined);
  return Math.max(0, FREE_CANCELLATIONS - used.length);
}

/**
 * The later lessons of the course that fall with this one, because they build on it: only if the very next one is
 * booked, and this topic is neither studied nor booked a second time.
 */
function buildingOn(learner: Learner, { topicId, courseId = 0 }: Booking): Booking[] {
  const course = courseById(courseId) ?? COURSES.find(({ topics }) => topics.some(({ id }) => id === topicId));
  const ids = course?.topics.map(({ id }) => id) ?? [];
  // The test of a course is none of its topics: nothing comes after it.
  const later = ids.includes(topicId) ? ids.slice(ids.indexOf(topicId) + 1) : [];
  const booked = activeBookings(learner);
  const isOnly = booked.filter((booking) => booking.topicId === topicId).length === 1;
  const isStudied = lessonOn(learner, { id: topicId }) !== undefined;
  if (!isOnly || isStudied || !booked.some((booking) => booking.topicId === later[0])) return [];
  return booked.filter((booking) => later.includes(booking.topicId) && booking.startAt > seconds());
}

function giveBack(learner: Learner, booking: Booking): void {
  booking.status = RegistrationTopicStatus.REFUNDED;
  const from = learner.packages.find((item) => item.id === booking.packageId);
  if (from) from.remaining += 1;
}

interface Cancellation {
  /** Whether the session was given back. */
  refunded: boolean;
  /** How many lessons fell with this one. Those always cost nothing. */
  others: number;
}

const CANCELLED: readonly number[] = [RegistrationTopicStatus.CANCEL, RegistrationTopicStatus.REFUNDED];

/** The app, or the browser by itself, asks again when the answer got lost: then it is the same as before. */
export function cancelBooking(world: World, learner: Learner, id: number): Cancellation {
  const booking = learner.bookings.find((item) => item.id === id);
  if (!booking || !(isActive(booking) || CANCELLED.includes(booking.status)))
    throw new Refusal('This booking does not exist any more.', ERROR_CODE.CANCEL_NOT_EXIST_SCHEDULE_REGISTRATION);
  if (isActive(booking)) cancel(world, learner, booking);
  return {
    refunded: booking.status === RegistrationTopicStatus.REFUNDED,
    others: learner.bookings.filter(({ cancelledWith }) => cancelledWith === id).length,
  };
}

function cancel(world: World, learner: Learner, booking: Booking): void {
  if (booking.startAt <= seconds()) {
    throw new Refusal('This lesson has already started.', ERROR_CODE.CANCEL_SCHEDULE_REGISTRATION_TIMEOUT);
  }
  const others = buildingOn(learner, booking);
  if (cancellationsLeft(learner) > 0 && booking.startAt - seconds() >= REFUND_UNTIL_SECONDS) giveBack(learner, booking);
  else booking.status = RegistrationTopicStatus.CANCEL;
  for (const other of others) {
    other.cancelledWith = booking.id;
    giveBack(learner, other);
  }
  blocksChanged(world, learner.record.id);
}
