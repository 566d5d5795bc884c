import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { CARD, PICTURE } from './cardShape';

const LINES = ['70%', '40%', '55%'] as const;

/** Words that are on their way. */
export const VocabularySkeletonView = () =>
  [0, 1, 2].map((card) => (
    <View key={card} style={CARD}>
      <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
      <View style={styles.lines}>
        {LINES.map((width) => (
          <ShimmerPlaceholder key={width} loading width={width} shimmerStyle={styles.line} />
        ))}
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  picture: { width: PICTURE, height: PICTURE, margin: 0, borderRadius: 12 },
  lines: { flex: 1, gap: 12, paddingVertical: 8 },
  line: { margin: 0 },
});
