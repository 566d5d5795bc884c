import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { CardFrame } from './CardFrame';

/** The first courses, while they are on their way. */
export const CourseSkeletonView = () => (
  <View style={styles.cards}>
    {[0, 1].map((place) => (
      <CardFrame
        key={place}
        picture={<ShimmerPlaceholder loading shimmerStyle={styles.picture} />}
        button={<ShimmerPlaceholder loading shimmerStyle={styles.step} />}
      >
        <ShimmerPlaceholder loading shimmerStyle={styles.title} />
        <ShimmerPlaceholder loading shimmerStyle={styles.count} />
      </CardFrame>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16 },
  picture: { height: 64, margin: 0, borderRadius: 0 },
  step: { width: 80, height: 36, margin: 0 },
  title: { width: '80%', height: 16, margin: 0 },
  count: { width: '50%', height: 12, margin: 0 },
});
