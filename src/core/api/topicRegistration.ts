import { v2 } from '../http';
import type { Id } from '../model/Id';
import { BookingMethodResult } from '../model/paymentRecords';
import { RegisteredTopic } from '../model/topicRecords';

export interface Booking {
  moderator_id: number;
  roadmap_id?: Id;
  /** Left out when a schedule is given. */
  topic_id?: Id;
  schedule_id?: Id;
  hash_tag_id?: Id;
  /** Milliseconds. */
  start_time?: number;
}

interface TrialBooking {
  hash_tag_id: number;
  topic_id: number;
  moderator_id: number;
}

const RefundCount = {
  /** Cancellations that still give the session back. */
  count: 0,
  should_refund: false,
};

export const topicRegistration = {
  checkBookingCondition: (fields: { moderator_id: number; talking_type: number }) =>
    v2.inquire('/topic-registrations/check-booking-condition', fields),
  /** The bookable times, in milliseconds. */
  bookingTimes: (params: { moderator_id?: number; time_shift_id?: Id } = {}) =>
    v2.get('/topic-registrations/booking-times', params, [0]),
  register: (fields: Booking) =>
    v2.post(fields.hash_tag_id ? '/topic-registrations/hash-tag/register' : '/topic-registrations/register', fields),
  /** Here the service takes the cursor as it is. */
  list: (next?: string) => v2.get('/topic-registrations', { next }, [RegisteredTopic]),
  cancelBooking: (fields: { schedule_id: number }) => v2.post('/topic-registrations/cancel', fields),
  cancelRefundCount: () => v2.get('/users/cancel-booking-refund', {}, RefundCount),
  getTopicScheduleGlobal: () => v2.get('/topic-registrations', {}, [RegisteredTopic]),
  getPackageScheduleMod: (talking_type: number, moderator_id: number) =>
    v2.get('/topic-registrations/booking-methods', { talking_type, moderator_id }, BookingMethodResult),
  registerPlan: (fields: TrialBooking & { start_time: number }) =>
    v2.post('/topic-registrations/hash-tag/register-plan', fields, BookingMethodResult),
  registerTrialVN: ({ hash_tag_id, topic_id, moderator_id }: TrialBooking) =>
    v2.post('/topic-registrations/hash-tag/register-temp', { hash_tag_id, topic_id, moderator_id }),
  resetPlanLessonTrial: (fields: { user_plan_id: Id }) => v2.post('/topic-registrations/hash-tag/reset-plan', fields),
};
