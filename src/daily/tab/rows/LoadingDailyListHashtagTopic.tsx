import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

import { useDailyTopicItemSize } from './useDailyTopicItemSize';

const PLACES = isTablet ? [0, 1, 2, 3, 4] : [0, 1, 2];

/** A row of topics that is on its way. */
export function LoadingDailyListHashtagTopic() {
  const size = useDailyTopicItemSize();
  return (
    <View style={styles.block}>
      <ShimmerPlaceholder loading shimmerStyle={styles.title} />
      <View style={styles.row}>
        {PLACES.map((place) => (
          <ShimmerPlaceholder key={place} loading shimmerStyle={[styles.card, size]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginBottom: DAILY_SCREEN_GAP, paddingStart: 16, overflow: 'hidden' },
  title: { width: 160, height: 20, margin: 0 },
  row: { flexDirection: 'row', gap: 12 },
  card: { margin: 0, borderRadius: 16 },
});
