import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const ROWS = [0.8, 0.6, 0.7];

/** The shape of a lesson's card that is on its way. */
export const CardSkeleton = () => (
  <View style={styles.card}>
    <ShimmerPlaceholder loading shimmerStyle={styles.title} />
    <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
    {ROWS.map((width) => (
      <ShimmerPlaceholder key={width} loading shimmerStyle={{ width: `${width * 100}%` }} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '92%',
    maxWidth: 600,
    gap: SPACE.blocks,
    marginVertical: 16,
    padding: SPACE.card,
    borderWidth: 1,
    borderColor: COLOR.gray[200],
    borderRadius: 24,
  },
  title: { alignSelf: 'center', width: '50%', height: 24 },
  picture: { height: 'auto', aspectRatio: 16 / 9, borderRadius: 12 },
});
