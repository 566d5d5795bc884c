import { useState } from 'react';

import { api } from '@/core/api';
import type { OwnWord } from '@/core/api/vocabulary';
import { changeWords } from '@/core/queries/wordBook';
import { sendOnce } from '@/core/sendOnce';
import { useTranslation } from '@/i18n';

import { findOwnWord } from './findOwnWord';
import { WordForm } from './WordForm';

const send = (word: OwnWord) => changeWords(api.vocabulary.postVocabAll(word));

/** The learner writes a word of their own into the word book. */
export function AddVocabularyScreen() {
  const { t } = useTranslation();
  const [save] = useState(() => sendOnce(send, findOwnWord));
  return <WordForm hint={t('vocabulary.noteEmpty')} save={save} />;
}
