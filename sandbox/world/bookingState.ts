import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { LESSON_MINUTES } from './configuration.ts';
import type { Booking, Learner } from './learner.ts';

/** A booked lesson opens this long before its start. */
const DOOR_OPENS_BEFORE_SECONDS = 5 * 60;

const seconds = () => Math.floor(Date.now() / 1000);
const OPEN: readonly number[] = [
  RegistrationTopicStatus.ARRANGED,
  RegistrationTopicStatus.MOD_CONFIRMED,
  RegistrationTopicStatus.CALLING,
  RegistrationTopicStatus.WAITING_MOD_ACCEPT,
];

export const endOf = ({ startAt }: Booking) => startAt + LESSON_MINUTES * 60;
/** Still to come, or running. */
export const isActive = (booking: Booking) => OPEN.includes(booking.status) && endOf(booking) > seconds();
export const activeBookings = ({ bookings }: Learner) =>
  bookings.filter(isActive).sort((a, b) => a.startAt - b.startAt);
export const isCalling = (booking: Booking) =>
  isActive(booking) && booking.startAt - DOOR_OPENS_BEFORE_SECONDS <= seconds();
/** The room that a booking opens; who accepts it starts the lesson. */
export const roomOfBooking = ({ id }: Booking) => `booking-${id}`;
