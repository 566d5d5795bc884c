import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { changeWords } from '@/core/queries/wordBook';
import { write } from '@/core/write';
import { useTranslation } from '@/i18n';

import { WordForm } from './WordForm';

const addWord = write(api.vocabulary.postVocabAll, {
  // It would be among the newest.
  async findFirst({ vocabulary, meaning }) {
    const { data } = expectSuccess(await api.vocabulary.getVocabAll());
    return data.some((word) => word.topic_id === null && word.vocabulary === vocabulary && word.meaning === meaning);
  },
});

/** The learner writes a word of their own into the word book. */
export function AddVocabularyScreen() {
  const { t } = useTranslation();
  return <WordForm hint={t('vocabulary.noteEmpty')} save={(word) => changeWords(addWord(word))} />;
}
