import type { SavedNote } from '@/core/model/socialRecords';

import type { ChatViewMessage } from './ChatViewMessage';

/** Marks what the learner has kept of a room's chat. Notes name a message by either of its ids. */
export function savedMarks(messages: readonly ChatViewMessage[], note?: SavedNote): readonly ChatViewMessage[] {
  if (!note) return messages;
  const kept = new Set(note.contents.map(({ message_id }) => message_id));
  return messages.map((message) => {
    const saved = kept.has(message._id) || (message.id !== undefined && kept.has(message.id));
    return saved ? { ...message, saved } : message;
  });
}
