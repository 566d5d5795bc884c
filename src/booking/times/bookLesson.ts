import { api } from '@/core/api';
import type { Booking } from '@/core/api/topicRegistration';
import { isUnanswered } from '@/core/http';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { session } from '@/core/session/session';
import { write } from '@/core/write';
import { topicSchedule } from '@/realtime';

import { type BookableLesson, bookingOf } from './bookingOf';

interface Sent {
  lesson: BookableLesson;
  booking: Booking;
}

interface Outcome {
  /** What the service says about it. */
  message?: string;
  /** Comes in place of a lost answer. */
  found?: RegisteredTopic;
  /** It is not this lesson that is booked, but one that was taken for failed. */
  isEarlier?: boolean;
}

/** A booking without an answer, taken for failed. It can have arrived, or still be on its way. */
let inDoubt: Sent | undefined;
session.onEnd(() => {
  inDoubt = undefined;
});

/** Fails if nobody can tell. */
async function find({ lesson: { mod, topicID }, booking }: Sent): Promise<RegisteredTopic | undefined> {
  if (!(await topicSchedule.sync())) throw topicSchedule.problem;
  const isIt = ({ id, start_at, moderator_name }: RegisteredTopic) =>
    start_at * 1000 === booking.start_time &&
    moderator_name === mod.name &&
    (!topicID || String(id) === String(topicID));
  return topicSchedule.items.get().find(isIt);
}

/**
 * Books a lesson at a time, in milliseconds. It is called failed only if the service doesn't have it; and as long as
 * that is in doubt no other one is booked, which would have to be paid for, too.
 */
export async function bookLesson(lesson: BookableLesson, startTime: number): Promise<Outcome> {
  const sent: Sent = { lesson, booking: bookingOf(lesson, startTime) };
  if (inDoubt) {
    const isEarlier = JSON.stringify(inDoubt.booking) !== JSON.stringify(sent.booking);
    const found = await find(inDoubt);
    inDoubt = undefined;
    if (found) return { found, isEarlier };
  }
  let found: RegisteredTopic | undefined;
  const register = write(api.topicRegistration.register, { find: async () => (found = await find(sent)) });
  try {
    const { message } = await register(sent.booking);
    return { message, found };
  } catch (error) {
    if (isUnanswered(error)) inDoubt = sent;
    throw error;
  }
}
