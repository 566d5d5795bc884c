import { CurrentStatusTypeT } from '../../src/core/model/communityRoomEnums.ts';
import { TopicType } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { RoomReply } from '../../src/core/model/roomRecords.ts';
import { findTopic } from '../api/topics.ts';
import type { Call } from '../http/call.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { Reply, said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { topicOfEntry } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { slidesPage } from '../pages/slidesPage.ts';
import { credentialOf } from './credentialOf.ts';
import { planBooked, planNow } from './plans.ts';
import { callingOffer } from './room.ts';
import type { Room } from './room.ts';

/** Where the request names none, the teacher brings this one. */
const FIRST_TOPIC = 11;

const replyOf = ({ world, me, origin }: Call, room: Room): RoomReply => ({
  room: room.record,
  content: room.plan.topic.type === TopicType.SLIDE ? { embed: slidesPage(origin, room.plan.topic.id) } : {},
  credential: credentialOf(world, room, me.record.id),
});

function mustBeFree({ world, me }: Call) {
  if (world.communityRooms.of(me.record.id)) {
    throw new Refusal('You are in a group room. Please leave it first.', ERROR_CODE.ROOM_USER_BUSY);
  }
}

function request(call: Call, topic: Topic) {
  const { world, me } = call;
  mustBeFree(call);
  world.rooms.ask(String(world.newId()), me, planNow(me, topic, call.whole('moderator_id')));
  return said('We are calling your teacher.');
}

/** Takes an offer up, or walks into the room of a booked lesson. */
function accept(call: Call) {
  const { world, me } = call;
  mustBeFree(call);
  const id = call.text('room_id');
  const booked = world.rooms.isMember(id, me.record.id) ? undefined : planBooked(me, id);
  if (booked) world.rooms.offer(world.rooms.ask(id, me, booked));
  return replyOf(call, world.rooms.accept(me.record.id, id));
}

function current(call: Call) {
  const room = call.world.rooms.of(call.me.record.id, 'open');
  if (room) return replyOf(call, room);
  return new Reply(null, { error_code: ERROR_CODE.ROOM_RESUME_NOT_FOUND, message: 'You are in no room.' });
}

export const roomRoutes: Routes = {
  // A topic of the daily schedule is named by its entry there.
  'POST /v1.2/rooms/request': (call) =>
    request(call, findTopic((call.maybeWhole('schedule_id') ?? FIRST_TOPIC) % 1000)),
  'POST /v1.2/rooms/hash-tag-request': (call) => {
    const topic = topicOfEntry(call.whole('topic_hash_tag_id'));
    if (!topic) throw notFound('This topic does not exist.');
    return request(call, topic);
  },
  'POST /v1.2/rooms/accept': accept,
  'POST /v1.2/rooms/reject': (call) => call.world.rooms.cancel(call.me.record.id, call.text('room_id')),
  'POST /v1.2/rooms/cancel': ({ world, me }) => world.rooms.cancel(me.record.id),
  'POST /v1.2/rooms/leave': (call) => {
    call.world.rooms.leave(call.me.record.id, call.text('room_id'));
    return said('You have left the room.');
  },
  'GET /v1.2/rooms/current': current,
  'GET /v1.2/rooms/current-calling': ({ world, me }) => {
    const room = world.rooms.of(me.record.id, 'offered');
    return new Reply(room ? callingOffer(room) : null);
  },
  'GET /v1.2/rooms/current-status': ({ me, world }) => {
    if (world.rooms.of(me.record.id, 'open')) return { type: CurrentStatusTypeT.NORMAL_ROOM };
    const { COMMUNITY_ROOM, NOT_IN_ROOM } = CurrentStatusTypeT;
    return { type: world.communityRooms.of(me.record.id) ? COMMUNITY_ROOM : NOT_IN_ROOM };
  },
};
