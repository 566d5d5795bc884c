import { Signal } from '@/platform/Signal';

import { api } from '../api';
import { expectSuccess, type Success } from '../http';
import { ERROR_CODE } from '../model/errorCodes';
import type { Id } from '../model/Id';
import type { WordsOfTopic } from '../model/wordPracticeRecords';
import { write } from '../write';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { queryClient } from './queryClient';
import { renewQueries } from './renewQueries';

/** The learner's word book has changed, or may have: the answer can have been lost. */
export const wordsChanged = new Signal();

/** This word has left the word book. */
export const wordGone = new Signal<Id>();

/** Every change of the word book goes through this: whoever shows its words then asks for them anew. */
export async function changeWords<T>(change: Promise<T>): Promise<T> {
  try {
    return await change;
  } finally {
    wordsChanged.emit();
    for (const name of [SAVED_OF_TOPIC, WORDS_OF_TOPIC]) void renewQueries([name]);
  }
}

const save = write(api.vocabulary.postVocabSaved, {
  find: async (id, topicId) =>
    expectSuccess(await api.vocabulary.getRememberedVocabByTopic(topicId)).data.includes(Number(id)),
});

/** A topic's word comes into the word book. */
export async function saveWord(id: Id, topicId: Id): Promise<void> {
  await changeWords(save(id, topicId));
  mark(id, true);
  edit<Id[]>([SAVED_OF_TOPIC, topicId], (saved) => [...saved, id]);
}

const remove = write(api.vocabulary.postDeleteVocab, { gone: ERROR_CODE.VOCABULARY_NOT_FOUND });

/** A word leaves the word book, and every list of it. */
export async function removeWord(id: Id): Promise<Success<unknown>> {
  const reply = await changeWords(remove(id));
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
