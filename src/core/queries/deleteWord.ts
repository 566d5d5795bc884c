import { api } from '../api';
import { expectGone } from '../http';
import { ERROR_CODE } from '../model/errorCodes';
import type { Id } from '../model/Id';

/** Takes a word out of the word book. Another window may have done so already. */
export const deleteWord = (id: Id) =>
  expectGone(api.vocabulary.postDeleteVocab(id), ERROR_CODE.VOCABULARY_NOT_FOUND);
