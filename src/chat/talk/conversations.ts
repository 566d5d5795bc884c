import { api } from '@/core/api';
import { expectSuccess, isRefusal } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { $notifier } from '@/core/notices';
import { session } from '@/core/session/session';
import { write } from '@/core/write';

import { type ChatViewMessage, determineMessageType } from './ChatViewMessage';
import { Conversation, type TalkSource } from './Conversation';

const PAGE = 20;

const sendToChannel = write(api.chat.sendChannelMessage, 'tell');
const sendToRoom = write(api.chat.sendRoomMessage, 'tell');

const outgoing = (message: ChatViewMessage) => ({
  message: message.text,
  message_type: determineMessageType(message),
  nonce: message._id,
});

/** The support channel, or the talk of two friends. */
const channelSource = (channel_id: Id): TalkSource => ({
  async load(cursor) {
    const before = Number(cursor) - 1;
    const { data } = expectSuccess(
      await api.chat.channelMessages({ channel_id, limit: PAGE, before: before > 0 ? before : undefined }),
    );
    // The first message of a channel has the number 1.
    const oldest = data.at(-1)?.sequence ?? 0;
    return { messages: data, cursor: oldest > 1 ? oldest : undefined };
  },
  async send(message) {
    const { payload } = message;
    const hasPayload = payload && Object.keys(payload).length > 0;
    const said = { ...outgoing(message), channel_id, ...(hasPayload && { payload: { ...payload } }) };
    try {
      await sendToChannel(said);
    } catch (error) {
      // Another try won't help somebody who is no friend any more: the learner has to read why.
      if (isRefusal(error)) $notifier.errorMessage(error);
      throw error;
    }
  },
});

/** The chat of a lesson or of a group room. It takes no pictures. */
const roomSource = (room_id: string): TalkSource => ({
  async load(cursor) {
    const { data, meta } = expectSuccess(await api.chat.roomMessage({ room_id, next: cursor?.toString() }));
    return { messages: data, cursor: meta?.next || undefined };
  },
  send: (message) => sendToRoom({ ...outgoing(message), room_id }),
});

const conversations = new Map<string, Conversation>();
session.onEnd(() => conversations.clear());

function kept(name: string, source: () => TalkSource): Conversation {
  const known = conversations.get(name) ?? new Conversation(source());
  conversations.set(name, known);
  return known;
}

/** One conversation each while the session lasts: opened again, it shows at once what it showed before. */
export const channelConversation = (id: Id) => kept(`channel ${id}`, () => channelSource(id));
export const roomConversation = (id: string) => kept(`room ${id}`, () => roomSource(id));
