import { useState } from 'react';

import { api } from '@/core/api';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { VocabularyWord } from '@/core/model/topicRecords';
import type { Pages } from '@/core/paging/Pages';
import { changeWords } from '@/core/queries/wordBook';
import { write } from '@/core/write';
import { MessageView, PagedList } from '@/ui';

import { BELOW_BAR } from '../FloatingBar';
import { ListVocabItem } from '../words/ListVocabItem';
import { useWords } from '../words/useWords';
import { VocabularySkeletonView } from '../words/VocabularySkeletonView';

const forgetWord = write(api.vocabulary.postVocabUnSaved, { gone: ERROR_CODE.VOCABULARY_NOT_FOUND });

/** The rows know their list: a word that isn't remembered any more leaves only this one. */
function rowsOf(pages: Pages<VocabularyWord>) {
  const forget = async ({ id }: VocabularyWord) => {
    await changeWords(forgetWord(id));
    pages.remove(id);
  };
  return ({ item }: { item: VocabularyWord }) => <ListVocabItem item={item} type="remembered" onPress={forget} />;
}

/** The words that the learner has marked as remembered. */
export function ListVocabSaved() {
  const pages = useWords(api.vocabulary.getVocabRemembered);
  const [row] = useState(() => rowsOf(pages));
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      skeleton={<VocabularySkeletonView />}
      empty={
        <MessageView
          icon="bookmark3"
          tx="vocabulary.bookmark_empty_remember_1"
          hint="vocabulary.bookmark_empty_remember_2"
        />
      }
      {...BELOW_BAR}
    />
  );
}
