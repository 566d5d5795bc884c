import { api } from '@/core/api';
import type { Envelope } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { VocabularyWord } from '@/core/model/topicRecords';
import type { WordsOfTopic } from '@/core/model/wordPracticeRecords';
import { changeWords } from '@/core/queries/changeWords';
import { WORDS_OF_TOPIC } from '@/core/queries/detailQueries';
import { queryClient } from '@/core/queries/queryClient';

/** Counts at once: while one word after the other is pressed, the list that tells of them may be long in coming. */
function mark({ id }: VocabularyWord, is_saved: boolean): void {
  queryClient.setQueriesData<Envelope<WordsOfTopic>>({ queryKey: [WORDS_OF_TOPIC] }, (reply) => {
    if (!reply?.data) return reply;
    const vocabularies = reply.data.vocabularies.map((word) => (word.id === id ? { ...word, is_saved } : word));
    return { ...reply, data: { ...reply.data, vocabularies } };
  });
}

/** Bring the words of this topic into the word book, and take them out again. */
export const bookmarksOf = (topicId: Id) => ({
  async save(word: VocabularyWord) {
    await changeWords(api.vocabulary.postVocabSaved(word.id, topicId));
    mark(word, true);
  },
  async remove(word: VocabularyWord) {
    await changeWords(api.vocabulary.postDeleteVocab(word.id));
    mark(word, false);
  },
});
