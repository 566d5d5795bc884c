/*
 * Turns a written script into the messages of a channel, in two steps: `readTalk` parses the
 * lines, `withTalk` makes messages of them. Both keep the given order, and `sequence` follows from
 * it, not from the time.
 */
import { MessageType } from '../../src/core/model/enums.ts';
import type { ServerChatMessage } from '../../src/core/model/records.ts';
import type { Channel } from './chats.ts';
import type { Learner } from './learner.ts';
import { DAY_SECONDS } from './spans.ts';

export type Sender = ServerChatMessage['sender'];

export const senderOf = ({ record }: Learner): Sender => ({
  id: record.id,
  name: record.name ?? 'Learner',
  avatar: record.avatar ?? '',
});

export interface Line {
  sender: Sender;
  /** Unix seconds. */
  at: number;
  text: string;
  pictures?: string[];
}

function contentOf(pictures: string[]): Pick<ServerChatMessage, 'message_type' | 'payload'> {
  // The address of a picture serves as its id too.
  const [first, ...others] = pictures.map((url) => ({ id: url, url }));
  if (!first) return { message_type: MessageType.text };
  if (others.length === 0) return { message_type: MessageType.image, payload: { image_url: first.url, id: first.id } };
  return { message_type: MessageType.multiImages, payload: { attachments: [first, ...others] } };
}

/** Fills a conversation with what was said in it before this world began. */
export function withTalk(channel: Channel, lines: Line[]): Channel {
  // The index keeps nonces apart when two lines share a minute: they end in 000 and 001, for
  // instance.
  const messages = lines.map(({ sender, at, text, pictures = [] }, index) => ({
    id: `${channel.id}-${index + 1}`,
    nonce: String(at * 1000 + index),
    sender,
    message: text,
    ...contentOf(pictures),
    sent_at: at,
    sequence: index + 1,
    channel_id: channel.id,
  }));
  // A copy: the given channel stays as it is, and messages it had are replaced.
  return { ...channel, messages };
}

/**
 * Reads a talk of two over some weeks. A line is: days ago | time | who, by a key of `senders` | text | pictures
 */
export function readTalk(text: string, senders: Record<string, Sender>, now: number): Line[] {
  // Midnight in UTC, so the times in a script are UTC as well.
  const today = now - (now % DAY_SECONDS);
  return text
    .trim()
    .split('\n')
    .flatMap((line) => {
      // A text can't contain "|": the rest would be read as pictures.
      const [days = '', time = '', who = '', message = '', pictures = ''] = line.split('|').map((cell) => cell.trim());
      const [hours = 0, minutes = 0] = time.split(':').map(Number);
      const sender = senders[who];
      const at = today - Number(days) * DAY_SECONDS + hours * 3600 + minutes * 60;
      // Splitting an empty cell gives one empty string, which the filter removes.
      return sender ? { sender, at, text: message, pictures: pictures.split(' ').filter(Boolean) } : [];
    });
}
