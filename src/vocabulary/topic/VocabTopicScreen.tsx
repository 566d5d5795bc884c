import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { removeWord, saveWord } from '@/core/queries/wordBook';
import { truncateText } from '@/core/text';
import { useParams } from '@/shell/router';
import { FailureView, I18Text, LongList, MessageView, RefreshControl, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ListVocabItem } from '../words/ListVocabItem';
import { VocabularySkeletonView } from '../words/VocabularySkeletonView';
import { useTopicWords } from './useTopicWords';

const TITLE_LENGTH = 24;

const HEADER = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerTitle: ({ children }: { children: string }) => (
    <I18Text
      text={children}
      role="heading"
      aria-level={1}
      size="md"
      weight="bold"
      align="center"
      numberOfLines={3}
      style={styles.title}
    />
  ),
} as const;

const remove = ({ id }: VocabularyWord) => removeWord(id);
const keyOf = ({ id }: VocabularyWord) => String(id);

/** The words of a lesson's topic, each to keep in the word book or to take out of it. */
export function VocabTopicScreen() {
  const { id, topic_id } = useParams('VocabTopic');
  const { title, words, error, isLoading, isRefreshing, refresh } = useTopicWords(id);
  const row = useMemo(() => {
    const save = ({ id: word }: VocabularyWord) => saveWord(word, topic_id);
    return ({ item }: { item: VocabularyWord }) => (
      <ListVocabItem item={item} type="topic" onPress={save} onUnsaved={remove} />
    );
  }, [topic_id]);
  const navigation = useNavigation();
  useLayoutEffect(
    () => navigation.setOptions({ ...HEADER, title: truncateText(title, TITLE_LENGTH) }),
    [navigation, title],
  );
  return (
    <Screen>
      <LongList
        data={words}
        keyExtractor={keyOf}
        renderItem={row}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        ListEmptyComponent={
          <View style={styles.nothing}>
            {isLoading ? (
              <VocabularySkeletonView />
            ) : error ? (
              <FailureView error={error} onRetry={refresh} />
            ) : (
              <MessageView icon="bookmark1" hint="vocabulary.bookmark_empty_2" />
            )}
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { maxWidth: 280 },
  list: { flexGrow: 1, padding: SPACE.page, paddingTop: 8 },
  nothing: { flexGrow: 1 },
});
