import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

/** The shape of a slide that is on its way. */
export const SlidesSkeleton = () => (
  <View style={styles.slide}>
    <ShimmerPlaceholder loading shimmerStyle={styles.title} />
    <ShimmerPlaceholder loading style={styles.frame} shimmerStyle={styles.picture} />
    <ShimmerPlaceholder loading width="80%" />
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1, gap: 12, padding: SPACE.card },
  title: { width: '60%', height: 24 },
  frame: { width: '100%', aspectRatio: 1.5, flexShrink: 1 },
  picture: { flex: 1, borderRadius: 16 },
});
