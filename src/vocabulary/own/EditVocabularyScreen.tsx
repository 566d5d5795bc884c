import { api } from '@/core/api';
import { expectGone } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { useParams } from '@/shell/router';

import { WordForm } from './WordForm';

/** One of the learner's own words, to correct or to delete. */
export function EditVocabularyScreen() {
  const { vocab_id, vocabulary, meaning } = useParams('UpdateVocab');
  return (
    <WordForm
      word={{ vocabulary, meaning }}
      hint="Please enter full infomation"
      save={(word) => api.vocabulary.postUpdateVocab({ vocab_id, ...word })}
      remove={() => expectGone(api.vocabulary.postDeleteVocab(vocab_id), ERROR_CODE.VOCABULARY_NOT_FOUND)}
    />
  );
}
