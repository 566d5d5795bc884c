import type { UserRecord } from '../../src/core/model/records.ts';
import type { CallActionData } from '../../src/platform/push/types.ts';
import { findTopic } from '../api/topics.ts';
import { named } from '../controls.ts';
import type { Call } from '../http/call.ts';
import { invalid } from '../http/refusal.ts';
import { toText } from '../http/reply.ts';
import type { Handler } from '../http/routes.ts';
import { COURSE_LEVELS } from '../library/library.ts';
import type { AutomaticTeacher } from '../rooms/automaticTeacher.ts';
import { planNow } from '../rooms/plans.ts';
import { callingOffer } from '../rooms/room.ts';
import type { Room } from '../rooms/room.ts';
import { raiseLevel, review } from '../world/ratings.ts';
import { ACTS } from './acts.ts';
import type { Desk } from './desk.ts';

const FIRST_TOPIC = 11;
const FIRST_TEACHER = 501;

/** The room that is meant: named by its id or its learner, else the latest that is not over. */
function roomOf(call: Call): Room | undefined {
  const id = call.note('room');
  const learnerId = call.body.learner === undefined ? undefined : named(call).record.id;
  return call.world.rooms.all.findLast(
    ({ phase, record, learnerId: member }) =>
      phase !== 'closed' && (!id || record.id === id) && (learnerId === undefined || member === learnerId),
  );
}

/** Calls a learner who did not ask: the lesson rings on the learner's device. */
function ring(call: Call): Room {
  const { rooms, pushes } = call.world;
  const learner = named(call);
  const teacherId = call.maybeWhole('moderator_id') ?? FIRST_TEACHER;
  const plan = planNow(learner, findTopic(call.maybeWhole('topic_id') ?? FIRST_TOPIC), teacherId);
  const room = rooms.ask(String(call.world.newId()), learner, plan);
  rooms.offer(room);
  const { id, ...offer } = callingOffer(room);
  const action: CallActionData = { ...offer, room_id: id };
  const data = { action: 'ACCEPT_SCHEDULE_ROOM', action_data: toText(action, call.origin), title: 'Tavo' };
  pushes.send(learner.record.id, { type: 'message', message: { data } }, () => room.phase === 'offered');
  return room;
}

/** How far a learner has come is also told after the lesson. */
const JUDGEMENTS = ['review', 'level'];

function judge(call: Call, name: string, room: Room | undefined): UserRecord {
  const { world } = call;
  const learner = world.accounts.learners.get(room?.learnerId ?? 0) ?? named(call);
  const { record, lessons } = learner;
  const teacherId = room?.plan.teacher.id ?? lessons[0]?.moderatorId ?? FIRST_TEACHER;
  const higher = COURSE_LEVELS.find((level) => level > record.level) ?? record.level;
  if (name === 'review') review(world, learner, teacherId);
  else raiseLevel(world, learner, teacherId, call.maybeWhole('level') ?? higher);
  return record;
}

/** `{auto}` switches the automatic teacher; `{do, …}` acts as one, with `minutes` after so many more of the lesson. */
export const teacherControl =
  (desk: Desk, automatic: AutomaticTeacher): Handler =>
  (call) => {
    if (typeof call.body.auto === 'boolean') automatic.on = call.body.auto;
    if (call.body.do === undefined) return { auto: automatic.on };
    const name = call.text('do');
    if (JUDGEMENTS.includes(name)) return judge(call, name, roomOf(call));
    const act = Object.hasOwn(ACTS, name) ? ACTS[name] : undefined;
    if (!act) throw invalid(`"do" must be one of ${[...Object.keys(ACTS), ...JUDGEMENTS].join(', ')}.`);
    const room = roomOf(call) ?? (name === 'offer' ? ring(call) : undefined);
    if (!room) throw invalid('There is no such lesson now.');
    if (room.startedAt !== undefined) room.startedAt -= 60 * (call.maybeWhole('minutes') ?? 0);
    if (name !== 'offer' || room.phase === 'waiting') act(call, room, desk);
    return room.record;
  };
