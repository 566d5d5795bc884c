import { v2 } from '../http';
import type { BookingMethodResult } from '../model/paymentRecords';
import type { RegisteredTopic } from '../model/topicRecords';

export interface Booking {
  moderator_id: number;
  roadmap_id?: number;
  /** Left out when a schedule is given. */
  topic_id?: number;
  schedule_id?: number;
  hash_tag_id?: number;
  /** Milliseconds. */
  start_time?: number;
}

interface TrialBooking {
  hash_tag_id: number;
  topic_id: number;
  moderator_id: number;
}

interface RefundCount {
  /** Cancellations that still give the session back. */
  count: number;
  should_refund: boolean;
}

export const topicRegistration = {
  checkBookingCondition: (fields: { moderator_id: number; talking_type: number }) =>
    v2.post('/topic-registrations/check-booking-condition', fields),
  /** The bookable times, in milliseconds. */
  bookingTimes: (params?: { moderator_id?: number; time_shift_id?: number }) =>
    v2.get<number[]>('/topic-registrations/booking-times', params),
  register: (fields: Booking) =>
    v2.post(fields.hash_tag_id ? '/topic-registrations/hash-tag/register' : '/topic-registrations/register', fields),
  /** Here the service takes the cursor as it is. */
  list: (next?: string) => v2.get<RegisteredTopic[]>('/topic-registrations', { next }),
  cancelBooking: (fields: { schedule_id: number }) => v2.post('/topic-registrations/cancel', fields),
  cancelRefundCount: () => v2.get<RefundCount>('/users/cancel-booking-refund'),
  getTopicScheduleGlobal: () => v2.get<RegisteredTopic[]>('/topic-registrations'),
  getPackageScheduleMod: (talking_type: number, moderator_id: number) =>
    v2.get<BookingMethodResult>('/topic-registrations/booking-methods', { talking_type, moderator_id }),
  registerPlan: (fields: TrialBooking & { start_time: number }) =>
    v2.post<BookingMethodResult>('/topic-registrations/hash-tag/register-plan', fields),
  registerTrialVN: ({ hash_tag_id, topic_id, moderator_id }: TrialBooking) =>
    v2.post('/topic-registrations/hash-tag/register-temp', { hash_tag_id, topic_id, moderator_id }),
  resetPlanLessonTrial: (fields: { user_plan_id: number }) =>
    v2.post('/topic-registrations/hash-tag/reset-plan', fields),
};
