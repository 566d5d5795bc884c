import { RegistrationTopicStatus, RoomClosedReasonCode } from '../../src/core/model/enums.ts';
import { finishLesson } from '../world/finishLesson.ts';
import type { World } from '../world/world.ts';
import { wasHeld } from './room.ts';
import type { Room } from './room.ts';

/** In less time nothing is studied, whoever ends the lesson. Whoever just tries the app need not stay for long. */
const LEAST_SECONDS = 60;

const sessionsOf = (world: World, { learnerId, plan }: Room) =>
  world.accounts.learners.get(learnerId)?.packages.find(({ id }) => id === plan.packageId);

function begin(world: World, room: Room): void {
  const from = sessionsOf(world, room);
  if (from) from.remaining -= 1;
}

function end(world: World, room: Room): void {
  const { learnerId, plan, startedAt, closedBy } = room;
  const learner = world.accounts.learners.get(learnerId);
  if (!learner || startedAt === undefined) return;
  const from = sessionsOf(world, room);
  if (from && closedBy === RoomClosedReasonCode.MOD_OUT) from.remaining += 1;
  if (!wasHeld(room)) return;
  const booking = learner.bookings.find(({ id }) => id === plan.bookingId);
  if (booking) booking.status = RegistrationTopicStatus.STUDIED;
  const leftAt = room.leftAt ?? Math.floor(Date.now() / 1000);
  const isBrokenOff = leftAt - startedAt < LEAST_SECONDS;
  finishLesson(world, learner, {
    roomId: room.record.id,
    topicId: plan.topic.id,
    moderatorId: plan.teacher.id,
    joinedAt: startedAt,
    leftAt,
    ...(isBrokenOff && { isBrokenOff, hasNoQuiz: true }),
  });
}

/** Follows the rooms with what a lesson costs and what it leaves behind: its members, sessions and the history. */
export function keepBooks(world: World): void {
  world.rooms.watch((change, room) => {
    if (!room) return;
    if (room.phase === 'open') world.lessonMembers.set(room.record.id, new Set([room.learnerId]));
    else world.lessonMembers.delete(room.record.id);
    if (change === 'started') begin(world, room);
    if (change === 'closed') end(world, room);
  });
}
