import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { BookingHistoryRecord } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { courseById } from '../library/courses.ts';
import { topicById } from '../library/library.ts';
import { TRIAL_PLAN_ID } from '../library/plans.ts';
import { registeredTopics } from '../views/bookingViews.ts';
import { sessionsLeft } from '../views/topicButtons.ts';
import { picture } from '../views/topicViews.ts';
import { asSeconds, book, packageFor } from '../world/bookings.ts';
import { activeBookings, endOf, isActive } from '../world/bookingState.ts';
import { cancelBooking, cancellationsLeft } from '../world/cancelBooking.ts';
import type { Booking, Learner } from '../world/learner.ts';
import { packageInfo } from '../world/prices.ts';
import { allSlots, freeSlots } from '../world/slots.ts';
import { holdTrial } from '../world/trialPlans.ts';
import { blocksChanged } from '../world/world.ts';
import { findTeacher } from './teachers.ts';
import { findTopic } from './topics.ts';

const BOOK_NOW = { next_action: 1 };
const payLater = (learner: Learner) => ({ next_action: 2, package_info: packageInfo(learner, TRIAL_PLAN_ID) });

/** A lesson is named by its topic or, when it stands in the daily schedule, by that entry. */
const bookedTopic = (call: Call) => findTopic(call.maybeWhole('topic_id') ?? call.whole('schedule_id') % 1000);

function register(call: Call) {
  const booking = book(call.world, call.me, {
    topic: bookedTopic(call),
    teacherId: call.whole('moderator_id'),
    startAt: asSeconds(call.whole('start_time')),
    course: courseById(call.maybeWhole('roadmap_id') ?? 0),
  });
  return said('Your lesson is booked.', { schedule_id: booking.id });
}

function registerTrial(call: Call) {
  const topic = findTopic(call.whole('topic_id'));
  const teacherId = call.whole('moderator_id');
  const startAt = asSeconds(call.whole('start_time'));
  const isBooked = activeBookings(call.me).some(
    (booking) => booking.topicId === topic.id && booking.moderatorId === teacherId && booking.startAt === startAt,
  );
  // The app asks again when it did not get the answer.
  if (isBooked) return BOOK_NOW;
  if (sessionsLeft(call.me) === 0) return payLater(call.me);
  book(call.world, call.me, { topic, teacherId, startAt });
  return BOOK_NOW;
}

/** It also says how many later lessons have fallen with this one. */
function cancelled({ refunded, others }: { refunded: boolean; others: number }): string {
  if (others === 0)
    return refunded
      ? 'Your lesson is cancelled. The session is back in your account.'
      : 'Your lesson is cancelled. The session was not given back.';
  if (others === 1)
    return refunded
      ? 'Your lesson is cancelled, and with it 1 later lesson of its course. All sessions are back in your account.'
      : 'Your lesson is cancelled, and with it 1 later lesson of its course. Its own session was not given back.';
  return refunded
    ? `Your lesson is cancelled, and with it ${others} later lessons of its course. All sessions are back in your account.`
    : `Your lesson is cancelled, and with it ${others} later lessons of its course. Its own session was not given back.`;
}

const cancel = (call: Call) => said(cancelled(cancelBooking(call.world, call.me, call.whole('schedule_id'))));

const OUTCOMES: Record<number, number> = {
  [RegistrationTopicStatus.PENDING]: 1,
  [RegistrationTopicStatus.CANCEL]: 2,
  [RegistrationTopicStatus.REFUNDED]: 2,
  [RegistrationTopicStatus.FAILURE]: 4,
  [RegistrationTopicStatus.STUDIED]: 5,
};

const GIVEN_BACK: readonly number[] = [RegistrationTopicStatus.REFUNDED, RegistrationTopicStatus.FAILURE];

const historyRow = (booking: Booking): BookingHistoryRecord => ({
  id: booking.id,
  title: topicById(booking.topicId)?.title ?? '',
  square_image: picture('topic-squares', booking.topicId),
  start_at: booking.startAt,
  end_at: endOf(booking),
  history_status: isActive(booking) ? 1 : (OUTCOMES[booking.status] ?? 3),
  ticket_count: GIVEN_BACK.includes(booking.status) ? 0 : -1,
});

export const bookingRoutes: Routes = {
  'POST /v1.2/topic-registrations/check-booking-condition': (call) =>
    void packageFor(call.me, findTeacher(call.whole('moderator_id')).id),
  'GET /v1.2/topic-registrations/booking-times': (call) => {
    const slots = call.query.moderator_id
      ? freeSlots(call.world, findTeacher(call.id('moderator_id')).id)
      : allSlots(call.world);
    return slots.map((at) => at * 1000);
  },
  'POST /v1.2/topic-registrations/register': register,
  'POST /v1.2/topic-registrations/hash-tag/register': register,
  'GET /v1.2/topic-registrations': ({ me }) => registeredTopics(me),
  'POST /v1.2/topic-registrations/cancel': cancel,
  'GET /v1.2/users/cancel-booking-refund': ({ me }) => {
    const count = cancellationsLeft(me);
    return { count, should_refund: count > 0 };
  },
  'GET /v1.2/topic-registrations/booking-histories': (call) =>
    paged(call, call.me.bookings.map(historyRow), 20, ({ id }) => id),
  'GET /v1.2/topic-registrations/booking-methods': (call) => {
    findTeacher(call.id('moderator_id'));
    // With a lesson booked it is the request itself that tells: it may be the same one again.
    return sessionsLeft(call.me) === 0 && activeBookings(call.me).length === 0 ? payLater(call.me) : BOOK_NOW;
  },
  'POST /v1.2/topic-registrations/hash-tag/register-plan': registerTrial,
  'POST /v1.2/topic-registrations/hash-tag/register-temp': (call) => {
    const topic = findTopic(call.whole('topic_id'));
    holdTrial(call.world, call.me, topic, findTeacher(call.whole('moderator_id')));
    return said('We will contact you to confirm your lesson.');
  },
  'POST /v1.2/topic-registrations/hash-tag/reset-plan': (call) => {
    if (call.me.trialPlan?.id !== call.whole('user_plan_id'))
      throw notFound('This trial lesson does not exist any more.', ERROR_CODE.PLAN_NOT_FOUND);
    call.me.trialPlan = undefined;
    blocksChanged(call.world, call.me.record.id);
  },
};
