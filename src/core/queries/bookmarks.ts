import { Signal } from '@/platform/Signal';

import { api } from '../api';
import { type Envelope, expectGone } from '../http';
import { ERROR_CODE } from '../model/errorCodes';
import type { Id } from '../model/Id';
import type { WordsOfTopic } from '../model/wordPracticeRecords';
import { changeWords } from './changeWords';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { queryClient } from './queryClient';

/** This word has left the word book. */
export const wordGone = new Signal<Id>();

/** Changes what is kept of an answer, wherever it was asked for. */
const edit = <T>(queryKey: readonly unknown[], change: (data: T) => T) =>
  queryClient.setQueriesData<Envelope<T>>(
    { queryKey },
    (reply) => reply?.data && { ...reply, data: change(reply.data) },
  );

/** Counts at once: while one word after the other is pressed, the lists that tell of them may be long in coming. */
function mark(id: Id, is_saved: boolean): void {
  edit<WordsOfTopic>([WORDS_OF_TOPIC], (topic) => ({
    ...topic,
    vocabularies: topic.vocabularies.map((word) => (word.id === id ? { ...word, is_saved } : word)),
  }));
}

/** A topic's word comes into the word book. */
export const saveWord = (id: Id, topicId: Id) =>
  changeWords(api.vocabulary.postVocabSaved(id, topicId), () => {
    mark(id, true);
    edit<Id[]>([SAVED_OF_TOPIC, topicId], (saved) => [...saved, id]);
  });

/** A word leaves the word book, and every list of it. */
export const removeWord = (id: Id) =>
  changeWords(expectGone(api.vocabulary.postDeleteVocab(id), ERROR_CODE.VOCABULARY_NOT_FOUND), () => {
    mark(id, false);
    edit<Id[]>([SAVED_OF_TOPIC], (saved) => saved.filter((known) => known !== id));
    wordGone.emit(id);
  });
