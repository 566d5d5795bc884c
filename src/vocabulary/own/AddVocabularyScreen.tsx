import { api } from '@/core/api';
import { useTranslation } from '@/i18n';

import { WordForm } from './WordForm';

/** The learner writes a word of their own into the word book. */
export function AddVocabularyScreen() {
  const { t } = useTranslation();
  return <WordForm hint={t('vocabulary.noteEmpty')} save={api.vocabulary.postVocabAll} />;
}
