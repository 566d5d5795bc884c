import { Signal } from '@/platform/Signal';

import { api } from '../api';
import { type Envelope, expectDone, expectGone, expectSuccess, type Success } from '../http';
import { ERROR_CODE } from '../model/errorCodes';
import type { Id } from '../model/Id';
import type { WordsOfTopic } from '../model/wordPracticeRecords';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { queryClient } from './queryClient';
import { renewQueries } from './renewQueries';

/** The learner's word book has changed, or may have: the answer can have been lost. */
export const wordsChanged = new Signal();

/** This word has left the word book. */
export const wordGone = new Signal<Id>();

/** Every change of the word book goes through this: whoever shows its words then asks for them anew. */
export async function changeWords<T>(request: Promise<Envelope<T>>): Promise<Success<T>> {
  try {
    return expectSuccess(await request);
  } finally {
    wordsChanged.emit();
    for (const name of [SAVED_OF_TOPIC, WORDS_OF_TOPIC]) void renewQueries([name]);
  }
}

/** A topic's word comes into the word book. */
export async function saveWord(id: Id, topicId: Id): Promise<void> {
  const look = async () => {
    const reply = expectSuccess(await api.vocabulary.getRememberedVocabByTopic(topicId));
    return reply.data.includes(Number(id)) ? reply : undefined;
  };
  await changeWords(expectDone<unknown>(api.vocabulary.postVocabSaved(id, topicId), look));
  mark(id, true);
  edit<Id[]>([SAVED_OF_TOPIC, topicId], (saved) => [...saved, id]);
}

/** A word leaves the word book, and every list of it. */
export async function removeWord(id: Id): Promise<Success<unknown>> {
  const remove = () => api.vocabulary.postDeleteVocab(id);
  const reply = await changeWords(expectGone(remove, ERROR_CODE.VOCABULARY_NOT_FOUND));
  mark(id, false);
  edit<Id[]>([SAVED_OF_TOPIC], (saved) => saved.filter((known) => known !== id));
  wordGone.emit(id);
  return reply;
}

/** Bookmarks change at once: the lists that were asked for anew may be long in coming. */
function mark(id: Id, is_saved: boolean): void {
  edit<WordsOfTopic>([WORDS_OF_TOPIC], (topic) => ({
    ...topic,
    vocabularies: topic.vocabularies.map((word) => (word.id === id ? { ...word, is_saved } : word)),
  }));
}

/** Changes what is kept of the answers to these queries. */
function edit<T>(queryKey: readonly unknown[], change: (data: T) => T): void {
  queryClient.setQueriesData<Success<T>>(
    { queryKey },
    (reply) => reply?.data && { ...reply, data: change(reply.data) },
  );
}
