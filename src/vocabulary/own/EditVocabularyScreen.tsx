import { api } from '@/core/api';
import { changeWords, removeWord } from '@/core/queries/wordBook';
import { write } from '@/core/write';
import { useParams } from '@/shell/router';

import { WordForm } from './WordForm';

const correctWord = write(api.vocabulary.postUpdateVocab, 'repeat');

/** One of the learner's own words, to correct or to delete. */
export function EditVocabularyScreen() {
  const { vocab_id, vocabulary, meaning } = useParams('UpdateVocab');
  return (
    <WordForm
      word={{ vocabulary, meaning }}
      hint="Please enter full infomation"
      save={(word) => changeWords(correctWord({ vocab_id, ...word }))}
      remove={() => removeWord(vocab_id)}
    />
  );
}
