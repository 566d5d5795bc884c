import { randomUUID } from 'node:crypto';

import { MessageType } from '../../src/core/model/enums.ts';
import type { CallActionData } from '../../src/platform/push/types.ts';
import { findTopic } from '../api/topics.ts';
import { named } from '../controls.ts';
import type { Call } from '../http/call.ts';
import { invalid } from '../http/refusal.ts';
import { toText } from '../http/reply.ts';
import type { Handler } from '../http/routes.ts';
import { TEACHERS } from '../library/teachers.ts';
import type { AutomaticTeacher } from '../rooms/automaticTeacher.ts';
import { planNow } from '../rooms/plans.ts';
import { callingOffer } from '../rooms/room.ts';
import type { Room } from '../rooms/room.ts';
import type { Desk } from './desk.ts';

const FIRST_TOPIC = 11;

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
  const teacherId = call.maybeWhole('moderator_id') ?? TEACHERS[0]?.id ?? 0;
  const plan = planNow(learner, findTopic(call.maybeWhole('topic_id') ?? FIRST_TOPIC), teacherId);
  const room = rooms.ask(String(call.world.newId()), learner, plan);
  rooms.offer(room);
  const { id, ...offer } = callingOffer(room);
  const action: CallActionData = { ...offer, room_id: id };
  const data = { action: 'ACCEPT_SCHEDULE_ROOM', action_data: toText(action, call.origin), title: 'Tavo' };
  pushes.send(learner.record.id, { type: 'message', message: { data } });
  return room;
}

function say(call: Call, { record, plan }: Room): void {
  const { id, name, avatar } = plan.teacher;
  call.world.chats.sayInRoom(record.id, {
    nonce: randomUUID(),
    sender: { id, name, avatar },
    message: call.text('text'),
    message_type: MessageType.text,
  });
}

/** Points at one of the topic's questions, or at its words. */
function guide(call: Call, { record, plan }: Room): void {
  const selection_type = call.note('type') || 'outline';
  const selection_id = call.maybeWhole('id') ?? plan.topic.questions[0]?.id;
  call.world.events.emit(`room/${record.id}/room_guide_selected`, { id: record.id, selection_type, selection_id });
}

const ACTS: Record<string, (call: Call, room: Room, desk: Desk) => void> = {
  offer: ({ world }, room) => world.rooms.offer(room),
  join: ({ world }, room) => world.rooms.join(room),
  /** Offer and join in one, by the person at a teacher's page. */
  take: (call, room, desk) => desk.take(call.text('page'), room),
  restrict: ({ world }, room) => world.rooms.allow(room, { restricted_talking: true }),
  allow: ({ world }, room) => world.rooms.allow(room, { restricted_talking: false }),
  camera: ({ world, body }, room) => world.rooms.allow(room, { allow_camera: body.on === true }),
  message: say,
  guide,
  close: (call, room) => call.world.rooms.close(room, call.note('reason_code') || 'mod_closed'),
};

/** `{auto}` switches the automatic teacher; `{do, …}` acts as a teacher. */
export const teacherControl =
  (desk: Desk, automatic: AutomaticTeacher): Handler =>
  (call) => {
    if (typeof call.body.auto === 'boolean') automatic.on = call.body.auto;
    if (call.body.do === undefined) return { auto: automatic.on };
    const name = call.text('do');
    const act = Object.hasOwn(ACTS, name) ? ACTS[name] : undefined;
    if (!act) throw invalid(`"do" must be one of ${Object.keys(ACTS).join(', ')}.`);
    const room = roomOf(call) ?? (name === 'offer' ? ring(call) : undefined);
    if (!room) throw invalid('There is no such lesson now.');
    if (name !== 'offer' || room.phase === 'waiting') act(call, room, desk);
    return room.record;
  };
