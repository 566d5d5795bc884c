import type { ChatAttachment, ChatViewMessage } from '../talk/ChatViewMessage';

/** What the learner has put together; the chat makes a message of it. */
export type Draft = Pick<ChatViewMessage, 'text' | 'payload'>;

/** Undefined as long as there is nothing to send. */
export function draftOf(written: string, pictures: readonly ChatAttachment[]): Draft | undefined {
  const text = written.trim();
  const [first, ...others] = pictures;
  if (!first) return text ? { text } : undefined;
  const payload = others.length > 0 ? { attachments: [...pictures] } : { image_url: first.url, id: first.id };
  return { text, payload };
}
