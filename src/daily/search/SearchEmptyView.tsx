import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { SearchCount } from './SearchCount';

/** In place of topics: what to do, or that there are none for the text. */
export const SearchEmptyView = ({ query }: { query: string }) => (
  <View style={styles.page}>
    {query.trim() ? (
      <>
        <SearchCount count={0} query={query} />
        <Icon icon="zerirev" size={160} />
      </>
    ) : (
      <>
        <Icon icon="search" size={48} color={COLOR.gray[400]} />
        <I18Text tx="daily.searchTopicNote" color={INK.gray} align="center" />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.dialog, paddingTop: 48 },
});
