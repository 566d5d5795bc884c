/*
 * Books a lesson with a teacher and takes one session from the learner's packages. book runs the
 * checks first: the slot, then the order within the course, then a package that can pay. Each of
 * them throws a Refusal, and the learner's data changes only after the last has passed. Moments
 * are compared in seconds here.
 */
import { PackageTag, RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { Refusal } from '../http/refusal.ts';
import type { Course } from '../library/courses.ts';
import type { Topic } from '../library/library.ts';
import { NATIVE, teacherById } from '../library/teachers.ts';
import { activeBookings } from './bookingState.ts';
import type { Booking, Learner, OwnedPackage } from './learner.ts';
import { freeSlots } from './slots.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

/** The package from which a lesson with this teacher is taken: the one that ends first. */
export function packageFor(learner: Learner, teacherId: number): OwnedPackage {
  // An unknown teacher counts as not native here; book has already refused one in checkSlot.
  const native = teacherById(teacherId)?.original_type === NATIVE;
  // A trial package pays for both kinds of teacher. With usable packages ending in 3 and in 10
  // days, the one with 3 days pays. The filters make a new array, so sorting leaves
  // learner.packages in its order.
  const [found] = learner.packages
    .filter((item) => item.native === native || item.info.tags.includes(PackageTag.TRIAL_PACKAGE))
    .filter((item) => item.remaining > 0 && item.expiresAt > seconds())
    .sort((a, b) => a.expiresAt - b.expiresAt);
  if (found) return found;
  if (native) {
    const message = 'You have no sessions left with native teachers.';
    throw new Refusal(message, ERROR_CODE.ROOM_USER_JOINING_NATIVE_OVER_TIME);
  }
  throw new Refusal('You have no sessions left with Philippine teachers.', ERROR_CODE.ROOM_USER_JOINING_OVER_TIME);
}

/** The app sends moments in milliseconds, some older places in seconds. */
export const asSeconds = (moment: number) => Math.floor(moment > 1e11 ? moment / 1000 : moment);

export function checkSlot(world: World, learner: Learner, teacherId: number, startAt: number): void {
  if (!teacherById(teacherId)) throw new Refusal('This teacher does not exist.', ERROR_CODE.MODERATOR_NOT_FOUND);
  // Cancelled and finished lessons are not among the active ones, so they do not block their time.
  if (activeBookings(learner).some((booking) => booking.startAt === startAt)) {
    throw new Refusal('You have another lesson at this time.', ERROR_CODE.SCHEDULE_REGISTRATION_CONFLICT_TIME);
  }
  if (!freeSlots(world, teacherId).includes(startAt)) {
    throw new Refusal(
      'The teacher is not free at this time. Please choose another one.',
      ERROR_CODE.INVALID_SCHEDULE_TIME,
    );
  }
}

/** The lessons of a course are studied in order, so their bookings must be in order too. */
function checkOrder(learner: Learner, topic: Topic, { topics }: Course, startAt: number): void {
  // indexOf compares objects, not ids: the topic has to be the very object that stands in the
  // course.
  const place = topics.indexOf(topic);
  // The test of a course stands in no order.
  if (place < 0) return;
  for (const booking of activeBookings(learner)) {
    const other = topics.findIndex(({ id }) => id === booking.topicId);
    // Bookings outside this course, and another booking of the same topic, set no limit.
    if (other < 0 || other === place) continue;
    // With topic 2 wanted at 500, topic 1 booked at 900 is refused here, and topic 3 booked at 400
    // is refused below.
    if (other < place && booking.startAt > startAt) {
      const message = 'This lesson comes after one that you have booked for later.';
      throw new Refusal(message, ERROR_CODE.CAN_NOT_BOOKING_BEFORE_PREVIOUS_SCHEDULE_TOPIC);
    }
    if (other > place && booking.startAt < startAt) {
      const message = 'This lesson comes before one that you have booked for earlier.';
      throw new Refusal(message, ERROR_CODE.CAN_NOT_BOOKING_AFTER_NEXT_SCHEDULE_TOPIC);
    }
  }
}

export interface BookingRequest {
  topic: Topic;
  teacherId: number;
  startAt: number;
  /** The course from which the lesson is booked. */
  course?: Course;
}

export function book(world: World, learner: Learner, { topic, teacherId, startAt, course }: BookingRequest): Booking {
  checkSlot(world, learner, teacherId, startAt);
  if (course) checkOrder(learner, topic, course, startAt);
  // This is the last step that can refuse for want of a session, so it comes before anything is
  // changed.
  const taken = packageFor(learner, teacherId);
  // This is the learner's own package object, so the balance changes in place. The booking keeps
  // the package's id, by which a cancellation finds where to return the session.
  taken.remaining -= 1;
  const status = RegistrationTopicStatus.MOD_CONFIRMED;
  const booking = {
    id: world.newId(),
    topicId: topic.id,
    moderatorId: teacherId,
    startAt,
    status,
    packageId: taken.id,
    courseId: course?.id,
  };
  // The newest booking stands first in the list.
  learner.bookings.unshift(booking);
  blocksChanged(world, learner.record.id);
  return booking;
}
