import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

const PLACES = isTablet ? [0, 1, 2, 3, 4] : [0, 1, 2];

/** Large pictures that are on their way. */
export const LoadingDailyLastestTopicList = ({ itemWidth }: { itemWidth: number }) => (
  <View style={styles.row}>
    {PLACES.map((place) => (
      <ShimmerPlaceholder
        key={place}
        loading
        shimmerStyle={[styles.card, { width: itemWidth, height: itemWidth }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingStart: 16, overflow: 'hidden' },
  card: { margin: 0, borderRadius: 16 },
});
