import { api } from '@/core/api';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { removeWord } from '@/core/queries/wordBook';
import { MessageView, PagedList } from '@/ui';

import { BELOW_BAR } from '../FloatingBar';
import { ListVocabItem } from '../words/ListVocabItem';
import { useWords } from '../words/useWords';
import { VocabularySkeletonView } from '../words/VocabularySkeletonView';

const remove = ({ id }: VocabularyWord) => removeWord(id);
const row = ({ item }: { item: VocabularyWord }) => <ListVocabItem item={item} onPress={remove} />;

/** Every word that the learner keeps. */
export const ListVocabAll = () => (
  <PagedList
    pages={useWords(api.vocabulary.getVocabAll)}
    renderItem={row}
    skeleton={<VocabularySkeletonView />}
    empty={<MessageView icon="bookmark3" tx="vocabulary.bookmark_empty_1" hint="vocabulary.bookmark_empty_2" />}
    {...BELOW_BAR}
    testID="allWords"
  />
);
