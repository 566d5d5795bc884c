import type { Envelope } from '@/core/http';
import type { WordsOfTopic } from '@/core/model/wordPracticeRecords';

type Reply = Envelope<WordsOfTopic> | undefined;

/** The same words, but this one is in the word book, or no longer there. */
export const marked =
  (id: number, is_saved: boolean) =>
  (reply: Reply): Reply =>
    reply?.data && {
      ...reply,
      data: {
        ...reply.data,
        vocabularies: reply.data.vocabularies.map((word) => (word.id === id ? { ...word, is_saved } : word)),
      },
    };
