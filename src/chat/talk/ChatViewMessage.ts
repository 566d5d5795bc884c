import { serviceClock } from '@/core/http';
import { MessageType } from '@/core/model/enums';
import type { ServerChatMessage } from '@/core/model/socialRecords';

/** A stored picture as the service answered its upload; it goes back to the service whole. */
export interface ChatAttachment {
  id: number;
  url: string;
}

/** One picture stands alone, several stand in a list. */
export interface MessagePayload {
  id?: number;
  image_url?: string;
  attachments?: ChatAttachment[];
}

/** How far a message of this device has come; one from the service carries none of these. */
export interface SendingState {
  pending?: boolean;
  sent?: boolean;
  /** It came back as an event: the service has it, whatever became of the answer. */
  received?: boolean;
  error?: boolean;
}

export interface ChatViewMessage extends SendingState {
  /** Given by the sender's device: together with the sender it names the message. */
  _id: string;
  /** The service's own id, once it is known. */
  id?: string;
  user: { _id: number; name: string; avatar: string };
  text: string;
  /** Milliseconds. */
  createdAt: number;
  payload?: MessagePayload;
  /** In a lesson's chat: the learner keeps it among the notes. */
  saved?: boolean;
}

export const keyOf = ({ _id, user }: Pick<ChatViewMessage, '_id' | 'user'>): string => `${user._id} ${_id}`;

export const transformToChatViewMessage = (messages: readonly ServerChatMessage[]): ChatViewMessage[] =>
  messages.map(({ nonce, id, sender, message, sent_at, payload }) => ({
    _id: nonce,
    id,
    user: { _id: sender.id, name: sender.name, avatar: sender.avatar },
    text: message.trim(),
    createdAt: sent_at ? sent_at * 1000 : serviceClock.now(),
    payload: payload as MessagePayload | undefined,
  }));

export function determineMessageType({ payload }: Pick<ChatViewMessage, 'payload'>): MessageType {
  if (payload?.image_url) return MessageType.image;
  return payload?.attachments?.length ? MessageType.multiImages : MessageType.text;
}

let latest = 0;

/** The moment in milliseconds, but never the same one twice. */
export const newMessageId = (): string => String((latest = Math.max(Date.now(), latest + 1)));
