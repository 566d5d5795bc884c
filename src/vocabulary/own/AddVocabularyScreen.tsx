import { useState } from 'react';

import { api } from '@/core/api';
import { sendOnce } from '@/core/sendOnce';
import { useTranslation } from '@/i18n';

import { findOwnWord } from './findOwnWord';
import { WordForm } from './WordForm';

/** The learner writes a word of their own into the word book. */
export function AddVocabularyScreen() {
  const { t } = useTranslation();
  const [save] = useState(() => sendOnce(api.vocabulary.postVocabAll, findOwnWord));
  return <WordForm hint={t('vocabulary.noteEmpty')} save={save} />;
}
