import { randomUUID } from 'node:crypto';

import { MessageType } from '../../src/core/model/enums.ts';
import { findTopic } from '../api/topics.ts';
import type { Call } from '../http/call.ts';
import { allow, changeEnd, chooseTopic } from '../rooms/changes.ts';
import type { Room } from '../rooms/room.ts';
import { STICKERS } from '../world/configuration.ts';
import type { Desk } from './desk.ts';

const senderIn = ({ plan }: Room) => {
  const { id, name, avatar } = plan.teacher;
  return { id, name, avatar };
};

function say(call: Call, room: Room): void {
  call.world.chats.sayInRoom(room.record.id, {
    nonce: randomUUID(),
    sender: senderIn(room),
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

function stick(call: Call, room: Room): void {
  call.world.chats.stickInRoom(room.record.id, senderIn(room), call.maybeWhole('id') ?? STICKERS[0]?.id ?? 0);
}

/** What a teacher can do in a lesson. */
export const ACTS: Record<string, (call: Call, room: Room, desk: Desk) => void> = {
  offer: ({ world }, room) => world.rooms.offer(room),
  join: ({ world }, room) => world.rooms.join(room),
  /** Offer and join in one, by the person at a teacher's page. */
  take: (call, room, desk) => desk.take(call.text('page'), room),
  restrict: ({ world }, room) => allow(world.rooms, room, { restricted_talking: true }),
  allow: ({ world }, room) => allow(world.rooms, room, { restricted_talking: false }),
  camera: ({ world, body }, room) => allow(world.rooms, room, { allow_camera: body.on === true }),
  message: say,
  sticker: stick,
  guide,
  topic: (call, room) => chooseTopic(call.world.rooms, room, findTopic(call.whole('id'))),
  time: (call, room) => changeEnd(call.world.rooms, room, call.whole('seconds')),
  close: (call, room) => call.world.rooms.close(room, call.note('reason_code') || 'mod_closed'),
};
