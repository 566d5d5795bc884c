import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

const PLACES = isTablet ? [0, 1, 2, 3, 4, 5] : [0, 1];

/** Cards of teachers that are on their way. */
export const LoadingModerators = () => (
  <View style={styles.row}>
    {PLACES.map((place) => (
      <ShimmerPlaceholder key={place} loading shimmerStyle={styles.card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, overflow: 'hidden' },
  card: { width: 223, height: 186, margin: 0, borderRadius: 16 },
});
