import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { SearchCount } from './SearchCount';

/** In place of topics: there are none for the text. */
export const SearchEmptyView = ({ query }: { query: string }) => (
  <View style={styles.page}>
    <SearchCount count={0} query={query} />
    <Icon icon="zerirev" size={160} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.dialog, paddingTop: 48 },
});
