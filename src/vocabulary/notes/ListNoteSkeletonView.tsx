import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { NOTE_CARD } from './noteCard';

/** Notes that are on their way. */
export const ListNoteSkeletonView = () =>
  [0, 1, 2, 3].map((card) => (
    <View key={card} style={styles.card}>
      <ShimmerPlaceholder loading width="90%" shimmerStyle={styles.line} />
      <ShimmerPlaceholder loading width="60%" shimmerStyle={styles.line} />
    </View>
  ));

const styles = StyleSheet.create({
  card: { ...NOTE_CARD, height: 100, gap: 12, paddingTop: 16 },
  line: { margin: 0 },
});
