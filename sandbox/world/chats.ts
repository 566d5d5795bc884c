/*
 * Keeps three kinds of conversation in memory: between two learners, with the support team, and in
 * rooms. Channels live in one map under ids made from their members, while room messages lie in a
 * separate map by room id. Both ways of speaking store the message through add, which numbers it,
 * and then emit it as an event. Support channels and room lists come into being when first needed.
 */
import { randomUUID } from 'node:crypto';

import type { ServerChatMessage } from '../../src/core/model/records.ts';
import { notFound } from '../http/refusal.ts';
import { STICKERS } from './configuration.ts';
import type { WorldEvents } from './events.ts';

export interface Channel {
  id: string;
  /** The learners in it. The support team reads every support channel and is no member. */
  members: number[];
  support: boolean;
  messages: ServerChatMessage[];
}

/** The conversation of two learners, with nothing said in it yet. */
export function directChannel(one: number, other: number): Channel {
  // Sorting gives both directions one id: 1200 with 1004 and 1004 with 1200 are both
  // direct-1004-1200.
  const members = [one, other].sort((a, b) => a - b);
  return { id: `direct-${members.join('-')}`, members, support: false, messages: [] };
}

/**
 * The omitted fields are filled in by add, so a caller cannot choose the number, time or place of
 * a message.
 */
export type NewMessage = Omit<ServerChatMessage, 'id' | 'sequence' | 'sent_at' | 'channel_id' | 'room_id'>;

export const SUPPORT = { id: 9001, name: 'Tavo support', avatar: '/images/support/team.svg' };

export const supportChannel = (learnerId: number): Channel => ({
  id: `support-${learnerId}`,
  members: [learnerId],
  support: true,
  messages: [],
});

/** Conversations of two learners, support channels, and the chat of rooms. Lists are newest last. */
export class Chats {
  private readonly events: WorldEvents;
  private readonly channels: Map<string, Channel>;
  private readonly rooms = new Map<string, ServerChatMessage[]>();

  constructor(events: WorldEvents, channels: Channel[]) {
    this.events = events;
    this.channels = new Map(channels.map((channel) => [channel.id, channel]));
  }

  support(learnerId: number): Channel {
    // The channel is built first just to learn its id; if one is already known, the new object is
    // dropped and its history stays untouched.
    const channel = supportChannel(learnerId);
    const known = this.channels.get(channel.id);
    if (known) return known;
    this.channels.set(channel.id, channel);
    // The greeting goes through add and not through say, so it is stored without an event.
    this.add(
      channel.messages,
      {
        nonce: randomUUID(),
        sender: SUPPORT,
        message: 'Hello! This is the Tavo team. How can we help you?',
        message_type: 0,
      },
      { channel_id: channel.id },
    );
    return channel;
  }

  direct(one: number, other: number): Channel {
    const channel = directChannel(one, other);
    const known = this.channels.get(channel.id) ?? channel;
    // This stores a new channel and changes nothing for a known one.
    this.channels.set(known.id, known);
    return known;
  }

  of(learnerId: number): Channel[] {
    // A channel without messages counts as 0 and so sinks to the end of the list.
    const latest = ({ messages }: Channel) => messages.at(-1)?.sent_at ?? 0;
    return [...this.channels.values()]
      .filter(({ members, support }) => !support && members.includes(learnerId))
      .sort((a, b) => latest(b) - latest(a));
  }

  /** Nobody finds the conversations of a deleted account any more. */
  forget(learnerId: number): void {
    // This removes the learner's support channel too, and a direct channel disappears for the
    // other learner as well. A Map may lose entries while it is being walked through.
    for (const { id, members } of this.channels.values()) if (members.includes(learnerId)) this.channels.delete(id);
  }

  get(id: string): Channel | undefined {
    return this.channels.get(id);
  }

  say(channel: Channel, message: NewMessage): ServerChatMessage {
    const said = this.add(channel.messages, message, { channel_id: channel.id });
    // The sender is a member as well and gets the event too. The support team is no member, so
    // none is emitted for it.
    for (const member of channel.members) this.events.emit(`global/user/${member}/message`, said);
    return said;
  }

  answerFromSupport(channel: Channel): void {
    this.say(channel, {
      nonce: randomUUID(),
      sender: SUPPORT,
      message: 'Thank you for your message. Somebody from our team will write back soon.',
      message_type: 0,
    });
  }

  inRoom(roomId: string): ServerChatMessage[] {
    // Reading an unknown room gives an empty list but does not store one.
    return this.rooms.get(roomId) ?? [];
  }

  sayInRoom(roomId: string, message: NewMessage): ServerChatMessage {
    const messages = this.inRoom(roomId);
    // The list has to be stored, because for a new room inRoom returned a fresh array that the map
    // does not hold yet.
    this.rooms.set(roomId, messages);
    const said = this.add(messages, message, { room_id: roomId });
    this.events.emit(`chat/room/${roomId}/chat_message`, said);
    return said;
  }

  /** Stickers are seen for a moment and not kept. */
  stickInRoom(room_id: string, sender: ServerChatMessage['sender'], emotion_id: number): void {
    // The check comes first, so an unknown sticker reaches nobody in the room.
    if (!STICKERS.some(({ id }) => id === emotion_id)) throw notFound('This sticker does not exist.');
    this.events.emit(`chat/room/${room_id}/emotion`, { emotion_id, room_id, sender });
  }

  private add(
    messages: ServerChatMessage[],
    message: NewMessage,
    place: Partial<ServerChatMessage>,
  ): ServerChatMessage {
    const sent_at = Math.floor(Date.now() / 1000);
    // Each list counts for itself, from 1. Since sent_at has whole seconds, two messages can share
    // a time, and the sequence still tells their order.
    const said = { ...message, ...place, id: randomUUID(), sent_at, sequence: (messages.at(-1)?.sequence ?? 0) + 1 };
    messages.push(said);
    return said;
  }
}
