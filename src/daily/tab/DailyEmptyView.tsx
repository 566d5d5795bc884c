import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

const bar = (width: number) => <ShimmerPlaceholder loading shimmerStyle={[styles.bar, { width }]} />;
const cards = (height: number, count: number) => (
  <View style={styles.cards}>
    {Array.from({ length: count }, (_, place) => (
      <ShimmerPlaceholder key={place} loading style={styles.place} shimmerStyle={[styles.card, { height }]} />
    ))}
  </View>
);

/** The tab until its blocks have come: progress, banners, and rows of topics. */
export const DailyEmptyView = memo(() => (
  <PageSkeleton style={styles.page}>
    {cards(68, 1)}
    <View style={styles.titled}>
      {bar(160)}
      {cards(260, isTablet ? 3 : 1)}
    </View>
    {cards(148, isTablet ? 2 : 1)}
    <View style={styles.titled}>
      {bar(120)}
      {cards(160, isTablet ? 4 : 2)}
    </View>
  </PageSkeleton>
));

const styles = StyleSheet.create({
  page: { gap: DAILY_SCREEN_GAP, paddingHorizontal: SPACE.page },
  titled: { gap: 12 },
  bar: { height: 20, margin: 0 },
  cards: { flexDirection: 'row', gap: 16 },
  place: { flex: 1 },
  card: { margin: 0, borderRadius: 16 },
});
