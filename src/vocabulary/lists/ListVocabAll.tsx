import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { changeWords } from '@/core/queries/changeWords';
import { LoadingRows, MessageView, PagedList } from '@/ui';

import { FLOATING_ROOM } from '../book/FloatingBar';
import { ListVocabItem } from '../words/ListVocabItem';
import { useWords } from '../words/useWords';

const remove = ({ id }: VocabularyWord) => changeWords(api.vocabulary.postDeleteVocab(id));
const row = ({ item }: { item: VocabularyWord }) => <ListVocabItem item={item} onPress={remove} />;

/** Every word that the learner keeps. */
export function ListVocabAll() {
  const pages = useWords(api.vocabulary.getVocabAll);
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      skeleton={<LoadingRows picture={94} isSquare lines={['50%', '30%', '70%']} />}
      empty={<MessageView icon="bookmark3" tx="vocabulary.bookmark_empty_1" />}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ rows: { padding: 16, paddingBottom: FLOATING_ROOM } });
