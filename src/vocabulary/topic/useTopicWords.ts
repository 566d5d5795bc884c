import { useState } from 'react';
import { Platform } from 'react-native';

import { api } from '@/core/api';
import type { Envelope } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { VocabularyWord } from '@/core/model/topicRecords';
import type { WordsOfTopic } from '@/core/model/wordPracticeRecords';
import { changeWords } from '@/core/queries/changeWords';
import { useFetchWordsOfTopic, WORDS_OF_TOPIC } from '@/core/queries/detailQueries';
import { queryClient } from '@/core/queries/queryClient';

import { marked } from './marked';

/** There the sign of a refresh pushes the rows down, which is right only for who pulls at them. */
const MOVES_LIST = Platform.OS === 'ios';

/** Counts at once: while one word after the other is saved, the list itself may be long in coming. */
const mark = ({ id }: VocabularyWord, isSaved: boolean) =>
  queryClient.setQueriesData<Envelope<WordsOfTopic>>({ queryKey: [WORDS_OF_TOPIC] }, marked(id, isSaved));

/** The words of a topic are had by the learner's own entry for it, and saved with the topic's id. */
export function useTopicWords(entryId: Id, topicId: Id) {
  const [isPulled, setPulled] = useState(false);
  const { data, isLoading, isFetching, refetch } = useFetchWordsOfTopic(entryId, 0);
  return {
    title: data?.data?.title ?? '',
    words: data?.data?.vocabularies ?? [],
    isLoading,
    isRefreshing: isPulled || (isFetching && !isLoading && !MOVES_LIST),
    refresh: async () => {
      setPulled(true);
      await refetch();
      setPulled(false);
    },
    save: async (word: VocabularyWord) => {
      await changeWords(api.vocabulary.postVocabSaved(word.id, topicId));
      mark(word, true);
    },
    remove: async (word: VocabularyWord) => {
      await changeWords(api.vocabulary.postDeleteVocab(word.id));
      mark(word, false);
    },
  };
}
