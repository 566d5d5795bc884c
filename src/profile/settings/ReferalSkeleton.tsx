import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

/** Stands for what friends bring, and for the code below it. */
export const ReferalSkeleton = () => (
  <PageSkeleton style={styles.page}>
    {[0, 1, 2].map((entry) => (
      <View key={entry} style={styles.entry}>
        <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.content]} />
        <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.description]} />
      </View>
    ))}
    <ShimmerPlaceholder loading shimmerStyle={styles.code} />
  </PageSkeleton>
);

const styles = StyleSheet.create({
  page: { gap: SPACE.blocks },
  /** As high as two lines of text. */
  entry: { gap: 12, paddingStart: 20, paddingVertical: 3 },
  line: { height: 14, margin: 0 },
  content: { width: '70%' },
  description: { width: '45%' },
  code: { height: 80, margin: 0, marginTop: 8, borderRadius: 16 },
});
