/*
 * Runs the group rooms that learners open and join, from planning a room to rating it afterwards.
 * Each handler reads its input from the call, works on the rooms in call.world.communityRooms and
 * either returns data or throws a Refusal. Joining a room and asking for the current one give the
 * same answer, so an app that comes back has what it needs to connect again. Room objects are
 * shared and changed in place, so the next request sees a new topic or reminder at once.
 */
import { FilterTypeT, RoomStatusT, TypeCommunityRoomT } from '../../src/core/model/communityRoomEnums.ts';
import { TopicType } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { JoinedCommunityRoom } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { invalid, notFound, Refusal } from '../http/refusal.ts';
import { Reply, said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { topicById } from '../library/library.ts';
import { slidesPage } from '../pages/slidesPage.ts';
import { communityRoomRecord } from '../views/communityRoomRecord.ts';
import type { GroupRoom } from '../world/communityRoom.ts';
import { seconds } from '../world/world.ts';
import { findTopic } from './topics.ts';

const viewOf = (call: Call, room: GroupRoom) => communityRoomRecord(room, call.me.record.id);

/**
 * Besides the room itself, the app gets a media pass for exactly this room and learner. The media
 * address follows the origin of the request: only the leading "http" is replaced, so http turns
 * into ws and https into wss. A room without a topic, with an unknown topic or with a discussion
 * topic gets an empty embed.
 */
const joined = (call: Call, room: GroupRoom): JoinedCommunityRoom => {
  const topic = room.topic_id === null ? undefined : topicById(room.topic_id);
  const hasSlides = topic !== undefined && topic.type !== TopicType.DISCUSSION;
  return {
    room: viewOf(call, room),
    credential: {
      token: call.world.mediaPasses.issue(room.id, call.me.record.id),
      rtc_data: { livekit: { url: `${call.origin.replace(/^http/, 'ws')}/media` } },
    },
    content: { embed: hasSlides ? slidesPage(call.origin, topic.id, room.id) : '' },
  };
};

export const roomOf = (call: Call) => call.world.communityRooms.get(call.text('community_room_id'));

function create(call: Call) {
  const title = call.text('topic_title', 150);
  // Only the exact PRIVATE value asks for a password. With a missing type or any other number the
  // password field is not even read.
  const isPrivate = call.maybeWhole('type') === TypeCommunityRoomT.PRIVATE;
  const scheduleAt = call.maybeWhole('schedule_at') ?? null;
  // One minute of grace lets a start time through that was "now" when the learner picked it. If
  // the clock stands at 1000, then 940 still passes and 939 is refused.
  if (scheduleAt !== null && scheduleAt < seconds() - 60) {
    throw new Refusal('Please choose a time in the future.', ERROR_CODE.COMMUNITY_ROOM_INVALID_TIME_SCHEDULE);
  }
  const topicId = call.maybeWhole('topic_id');
  // All these values are worked out before create runs, so whatever is thrown while reading them
  // leaves no room behind. Hand raising is off only for an explicit false, and a missing level is
  // passed on as -1.
  const { id } = call.world.communityRooms.create(call.me, {
    title,
    topicId: topicId === undefined ? null : findTopic(topicId).id,
    allowRaise: call.body.allow_raise !== false,
    password: isPrivate ? call.typed('password', 100) : undefined,
    level: call.maybeWhole('recommend_level') ?? -1,
    scheduleAt,
  });
  return said(scheduleAt === null ? 'Your room is open.' : 'Your room is planned.', { id });
}

function join(call: Call) {
  const { world, me } = call;
  const room = roomOf(call);
  // Lessons and group rooms exclude each other. The check comes before the join, so a refused
  // learner has not entered the room.
  if (world.rooms.of(me.record.id, 'open')) {
    throw new Refusal('You are in a lesson. Please leave it first.', ERROR_CODE.ROOM_USER_BUSY);
  }
  world.communityRooms.join(room, me, call.note('password'));
  return joined(call, room);
}

function current(call: Call) {
  const room = call.world.communityRooms.of(call.me.record.id);
  // Being in no room is a normal answer here, given as a Reply with null data and an error code,
  // not thrown.
  if (room) return joined(call, room);
  return new Reply(null, { error_code: ERROR_CODE.ROOM_RESUME_NOT_FOUND, message: 'You are in no room.' });
}

/** Leaving twice, or a room that has ended meanwhile, is no mistake. */
function leave({ world, me, body }: Call) {
  // The room is found by the learner, and the id sent only has to match it. A late request to
  // leave room A therefore cannot take somebody out of room B, which they have joined since.
  const room = world.communityRooms.of(me.record.id);
  if (room && room.id === body.community_room_id) world.communityRooms.leave(room, me, body.end_room === true);
}

function changeTopic(call: Call) {
  const room = roomOf(call);
  if (room.owner_id !== call.me.record.id)
    throw new Refusal('Only the host can do this.', ERROR_CODE.COMMUNITY_ROOM_INVALID_HOST);
  const topicId = call.maybeWhole('topic_id');
  // A request without a topic id clears the topic. The room is changed first and the event carries
  // the stored value, so listeners and later requests agree.
  room.topic_id = topicId === undefined ? null : findTopic(topicId).id;
  call.world.communityRooms.tell(room, 'topic_changed', { topic_id: room.topic_id });
}

function remind(call: Call, wanted: boolean) {
  const room = roomOf(call);
  if (room.owner_id === call.me.record.id) {
    throw new Refusal('This is your own room.', ERROR_CODE.COMMUNITY_ROOM_HOST_CAN_NOT_REMIND);
  }
  // Asking twice leaves one reminder, and cancelling one that was never set changes nothing. Both
  // get the usual answer.
  if (wanted) room.reminders.add(call.me.record.id);
  else room.reminders.delete(call.me.record.id);
  return said(wanted ? 'We will remind you.' : 'We will not remind you.', { community_room_id: room.id });
}

const CRITERIONS = [
  { id: 1, type: 1, title: 'How was this room?' },
  { id: 2, type: 2, title: 'What could be better?' },
];

function feedback(call: Call) {
  const room = call.world.communityRooms.all.find(({ id }) => id === call.text('room_id'));
  if (!room) throw notFound('This room does not exist.', ERROR_CODE.ROOM_NOT_FOUND);
  if (!Array.isArray(call.body.rate_detail) || call.body.rate_detail.length === 0)
    throw invalid('Please rate the room.');
  if (room.owner_id === call.me.record.id) {
    throw new Refusal('You cannot rate your own room.', ERROR_CODE.FEEDBACK_COMMUNITY_ROOM_UNABLE_TO_RATE_YOUR_ROOM);
  }
  // Taking the learner off this list is what makes the need-rating route answer false from now on.
  // Feedback sent again finds nothing to take off and gets the same thanks.
  room.toRate.delete(call.me.record.id);
  return said('Thank you for your feedback!');
}

export const communityRoomRoutes: Routes = {
  'GET /v1.2/community-rooms/list': (call) => {
    // A missing filter becomes NaN, which equals no filter type, so the list then holds the rooms
    // of all hosts.
    const isMine = Number(call.query.filter_type) === FilterTypeT.BY_ME;
    const records = call.world.communityRooms.all
      .filter((room) => room.status !== RoomStatusT.CLOSE && (!isMine || room.owner_id === call.me.record.id))
      .map((room) => viewOf(call, room))
      .sort((a, b) => a.sort_by - b.sort_by);
    return paged(call, records, 10, ({ id }) => id);
  },
  'POST /v1.2/community-rooms/create': create,
  'POST /v1.2/community-rooms/join': join,
  'GET /v1.2/community-rooms/current': current,
  'POST /v1.2/community-rooms/leave': leave,
  'POST /v1.2/community-rooms/reminders/create': (call) => remind(call, true),
  'POST /v1.2/community-rooms/reminders/cancel': (call) => remind(call, false),
  'POST /v1.2/community-rooms/change-topic': changeTopic,
  'GET /v1.2/community-rooms/need-rating-room/:id': (call) => {
    // An unknown room needs no rating and is not treated as an error.
    const room = call.world.communityRooms.all.find(({ id }) => id === call.params.id);
    return { need_rating: room?.toRate.has(call.me.record.id) ?? false, room_id: call.params.id };
  },
  'GET /v1.2/community-rooms/:id': (call) => viewOf(call, call.world.communityRooms.get(call.params.id ?? '')),
  'GET /v1.2/feedbacks/criterions': () => CRITERIONS,
  'POST /v1.2/feedbacks/create': feedback,
};
