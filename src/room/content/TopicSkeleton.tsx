import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { NUMBER_SIZE } from './OutlineNumbers';

/** The shape of the questions that are on their way. */
export const TopicSkeleton = () => (
  <View style={styles.panel}>
    <View>
      {[0, 1, 2].map((row) => (
        <ShimmerPlaceholder key={row} loading shimmerStyle={styles.number} />
      ))}
    </View>
    <View style={styles.texts}>
      <ShimmerPlaceholder loading width="90%" shimmerStyle={styles.question} />
      <ShimmerPlaceholder loading width="70%" />
      <ShimmerPlaceholder loading width="80%" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: 'row', gap: 12 },
  number: { width: NUMBER_SIZE, height: NUMBER_SIZE, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  question: { height: 24 },
});
