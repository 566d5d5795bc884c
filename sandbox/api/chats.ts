import { EFriendStatus, type MessageType } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { ChatChannel, ServerChatMessage } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { invalid, notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import type { Channel, NewMessage } from '../world/chats.ts';
import { answerInRoom, answerSoon } from '../world/friendAnswers.ts';
import { roomMembers } from '../world/roomMembers.ts';
import { senderOf } from '../world/writtenTalk.ts';
import { personOf } from './users.ts';

const SUPPORT_ANSWERS_AFTER_MS = 1500;

function channelOf(call: Call, id: string): Channel {
  const channel = call.world.chats.get(id);
  if (!channel?.members.includes(call.me.record.id)) {
    throw notFound('This conversation does not exist.', ERROR_CODE.REQUEST_NOT_FOUND);
  }
  return channel;
}

const partnerIn = (call: Call, { members }: Channel) =>
  call.world.accounts.learners.get(members.find((id) => id !== call.me.record.id) ?? 0)?.record;

/** The support team is always there. */
const onlineStatus = (call: Call, channel: Channel) =>
  Number(channel.support || call.world.presence.isOnline(partnerIn(call, channel)?.id ?? 0));

const channelRow = (call: Call, channel: Channel): ChatChannel => {
  const partner = partnerIn(call, channel);
  const last = channel.messages.at(-1);
  return {
    id: channel.id,
    channel_id: channel.id,
    channel_name: channel.support ? 'Tavo support' : (partner?.name ?? 'Learner'),
    channel_avatar: partner?.avatar ?? '',
    online_status: onlineStatus(call, channel),
    ...(last && { last_message: { message: last.message, sent_at: last.sent_at } }),
  };
};

function newMessage(call: Call): NewMessage {
  const message_type = (call.maybeWhole('message_type') ?? 0) as MessageType;
  const payload = call.body.payload;
  const hasPicture = typeof payload === 'object' && payload !== null && !Array.isArray(payload);
  const message = call.note('message');
  if (!message.trim() && !hasPicture) throw invalid('Please write a message.');
  return {
    nonce: call.text('nonce'),
    sender: senderOf(call.me),
    message,
    message_type,
    ...(hasPicture && { payload: payload as Record<string, unknown> }),
  };
}

/** An app that has missed the answer sends its message again: it counts once. */
function once(messages: ServerChatMessage[], message: NewMessage, say: (message: NewMessage) => ServerChatMessage) {
  const isSame = ({ nonce, sender }: ServerChatMessage) => nonce === message.nonce && sender.id === message.sender.id;
  return messages.findLast(isSame) ?? say(message);
}

/** What two have said to each other stays, also when they are no longer friends. */
function mustBeFriends(call: Call, { members, support }: Channel): void {
  const other = members.find((id) => id !== call.me.record.id) ?? 0;
  if (!support && call.world.friendships.status(call.me.record.id, other) !== EFriendStatus.FRIEND) {
    throw invalid('Only friends can write to each other.');
  }
}

function sayInChannel(call: Call) {
  const { chats } = call.world;
  const channel = channelOf(call, call.text('channel_id'));
  mustBeFriends(call, channel);
  return once(channel.messages, newMessage(call), (message) => {
    const said = chats.say(channel, message);
    if (channel.support) setTimeout(() => chats.answerFromSupport(channel), SUPPORT_ANSWERS_AFTER_MS).unref();
    else answerSoon(call.world, channel);
    return said;
  });
}

function sayInRoom(call: Call) {
  const { chats } = call.world;
  const roomId = roomOf(call, call.text('room_id'));
  return once(chats.inRoom(roomId), newMessage(call), (message) => {
    const said = chats.sayInRoom(roomId, message);
    answerInRoom(call.world, roomId);
    return said;
  });
}

/** Pages go back in time; `before` is the number of the newest message that is still wanted. */
function channelMessages(call: Call) {
  const { messages } = channelOf(call, call.query.channel_id ?? '');
  const before = Number(call.query.before) || Infinity;
  const limit = Math.min(Number(call.query.limit) || 20, 100);
  return messages
    .filter(({ sequence }) => sequence <= before)
    .slice(-limit)
    .reverse();
}

/** Only who is in a room reads and writes there; a lesson's chat stays open to its learner afterwards. */
function roomOf(call: Call, roomId: string): string {
  const { id } = call.me.record;
  const inside =
    roomMembers(call.world, roomId).includes(id) || call.me.lessons.some((lesson) => lesson.roomId === roomId);
  if (!inside) throw notFound('You are not in this room.', ERROR_CODE.USER_NOT_IN_ROOM);
  return roomId;
}

function sendSticker(call: Call) {
  const emotion_id = call.whole('emotion_id');
  call.world.chats.stickInRoom(roomOf(call, call.text('room_id')), senderOf(call.me), emotion_id);
}

export const chatRoutes: Routes = {
  'GET /v1.1/chat/channels/summary': ({ me, world }) => ({
    support_channel_id: world.chats.support(me.record.id).id,
    unread_count: 0,
  }),
  'GET /v1.1/chat/channels/messages': channelMessages,
  'POST /v1.1/chat/channels/messages': sayInChannel,
  'GET /v1.1/chat/channels': (call) =>
    paged(
      call,
      call.world.chats.of(call.me.record.id).map((channel) => channelRow(call, channel)),
      20,
      ({ id }) => id,
    ),
  'GET /v1.1/chat/channels/:id': (call) => {
    const row = channelRow(call, channelOf(call, call.params.id ?? ''));
    // For all its name, this tells of the other one.
    return { ...row, my_participant_status: { online_status: row.online_status } };
  },
  'POST /v1.1/chat/channels': (call) => {
    const [member] = Array.isArray(call.body.members) ? (call.body.members as { id?: unknown }[]) : [];
    const id = Number(member?.id);
    if (id === call.me.record.id) throw invalid('You cannot write to yourself.');
    const other = personOf(call, id);
    return channelRow(call, call.world.chats.direct(call.me.record.id, other.record.id));
  },
  'GET /v1.1/chat/messages': (call) => {
    const messages = call.world.chats.inRoom(roomOf(call, call.query.room_id ?? ''));
    return paged(call, messages.toReversed(), 20, ({ id }) => id);
  },
  'POST /v1.1/chat/messages': sayInRoom,
  'POST /v1.1/chat/emotions': sendSticker,
};
