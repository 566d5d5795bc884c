/*
 * Draws a shimmering title bar and four rows, each a square with three bars beside it, to hold the
 * place of the text until the topic has loaded.
 */
import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

/** Stands for the title and the parts of a topic that is on its way. */
export const TopicDetailSkeletonView = () => (
  <View style={styles.parts}>
    <ShimmerPlaceholder loading shimmerStyle={styles.title} />
    {[0, 1, 2, 3].map((row) => (
      <View key={row} style={styles.row}>
        <ShimmerPlaceholder loading shimmerStyle={styles.square} />
        <View style={styles.bars}>
          <ShimmerPlaceholder loading width="50%" />
          <ShimmerPlaceholder loading width="95%" />
          <ShimmerPlaceholder loading width="80%" />
        </View>
      </View>
    ))}
  </View>
);

/**
 * `bars` takes the width that the square and the gap leave, and the bars' percentages are shares
 * of that.
 */
const styles = StyleSheet.create({
  parts: { gap: 20 },
  title: { width: '70%', height: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  square: { width: 72, height: 72, borderRadius: 16 },
  bars: { flex: 1 },
});
