import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

/** Stands for what friends bring, as high as that will be: the code below it is known already. */
export const ReferalSkeleton = () => (
  <PageSkeleton style={styles.page}>
    {[0, 1, 2].map((entry) => (
      <View key={entry} style={styles.entry}>
        <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.content]} />
        <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.description]} />
      </View>
    ))}
  </PageSkeleton>
);

const styles = StyleSheet.create({
  page: { gap: SPACE.blocks },
  entry: { justifyContent: 'space-evenly', height: 47, paddingStart: 20 },
  line: { height: 14, margin: 0 },
  content: { width: '70%' },
  description: { width: '45%' },
});
