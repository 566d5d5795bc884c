import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { RoomModerator } from '../../src/core/model/roomRecords.ts';
import { Refusal } from '../http/refusal.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { packageFor } from '../world/bookings.ts';
import { isCalling, roomOfBooking } from '../world/bookingState.ts';
import type { Learner } from '../world/learner.ts';
import type { Plan } from './room.ts';

const AVAILABLE = 1;

function teacher(id: number): RoomModerator {
  const found = teacherById(id);
  if (!found) throw new Refusal('This teacher does not exist.', ERROR_CODE.MODERATOR_NOT_FOUND);
  return { id, name: found.name, avatar: found.avatar, country: found.country };
}

/** A lesson that begins at once, with a teacher who is free. */
export function planNow(learner: Learner, topic: Topic, teacherId: number): Plan {
  const plan = { topic, teacher: teacher(teacherId), packageId: packageFor(learner, teacherId).id };
  if (teacherById(teacherId)?.status !== AVAILABLE) {
    const message = `${plan.teacher.name} is not free right now. Please choose another teacher.`;
    throw new Refusal(message, ERROR_CODE.MODERATOR_IS_BUSY);
  }
  return plan;
}

/** The booked lesson that this room belongs to, once its door is open. */
export function planBooked(learner: Learner, roomId: string): Plan | undefined {
  const booking = learner.bookings.find((item) => roomOfBooking(item) === roomId && isCalling(item));
  const topic = booking && topicById(booking.topicId);
  return (
    topic && {
      topic,
      teacher: teacher(booking.moderatorId),
      bookingId: booking.id,
    }
  );
}
