import { StyleSheet, View } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { useStateOf } from '@/core/State';
import { FailureView, Icon, LongList, PagedList } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

import { SearchCount } from './SearchCount';
import { SearchNote } from './SearchNote';
import { SearchResultItem } from './SearchResultItem';
import { SearchSuggestItem } from './SearchSuggestItem';
import type { TopicSearch } from './TopicSearch';
import { viewOf } from './viewOf';

const result = ({ item }: { item: TopicItem }) => <SearchResultItem item={item} />;

/** Suggestions for what is being typed, or all that there is for it. */
export function SearchLists({ search }: { search: TopicSearch }) {
  const state = useStateOf(search.state);
  const { query, found, error } = state;
  const view = viewOf(state);
  if (view === 'waiting') return null;
  if (view === 'note') return <SearchNote />;
  if (view === 'nothing') {
    return (
      <View style={styles.nothing}>
        <SearchCount count={0} query={query} />
        <Icon icon="zerirev" size={160} />
      </View>
    );
  }
  if (view === 'failure' || !found) return <FailureView error={error} onRetry={() => void search.search()} />;
  if (view === 'suggestions') {
    return (
      <LongList
        data={found.suggestions}
        keyExtractor={(item) => String(found.pages.keyOf(item))}
        renderItem={({ item }) => <SearchSuggestItem item={item} query={query} />}
        extraData={query}
        hasPlainRows
        numColumns={isTablet ? 3 : 1}
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
      />
    );
  }
  return (
    <PagedList
      pages={found.pages}
      renderItem={result}
      hasPlainRows
      numColumns={isTablet ? 3 : 2}
      canPull={false}
      hasRetry
      ListHeaderComponent={
        <View style={styles.count}>
          <SearchCount count={found.count} query={query} />
        </View>
      }
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.dialog, paddingTop: 48 },
  list: { paddingBottom: 24 },
  grid: { paddingHorizontal: SPACE.gridEdge, paddingBottom: 24 },
  count: { paddingHorizontal: SPACE.gridCell, paddingVertical: 12 },
});
