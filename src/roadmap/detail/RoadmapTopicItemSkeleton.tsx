import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const LINES = [0, 1, 2];

const Card = () => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <ShimmerPlaceholder loading shimmerStyle={[styles.bar, styles.number]} />
      <View style={styles.lines}>
        {LINES.map((line) => (
          <ShimmerPlaceholder key={line} loading shimmerStyle={styles.bar} />
        ))}
      </View>
    </View>
    <ShimmerPlaceholder loading delay={400} shimmerStyle={styles.picture} />
  </View>
);

/** The shape of the lessons that are on their way. */
export const RoadmapTopicItemSkeleton = () => (
  <PageSkeleton style={styles.cards}>
    <Card />
    <Card />
  </PageSkeleton>
);

const styles = StyleSheet.create({
  cards: { gap: SPACE.blocks, paddingVertical: 16 },
  card: {
    flexDirection: 'row',
    gap: 16,
    height: 150,
    marginHorizontal: SPACE.page,
    padding: SPACE.card,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  texts: { flex: 1, gap: SPACE.blocks },
  lines: { gap: 4 },
  bar: { height: 20, margin: 0, borderRadius: 16 },
  number: { width: 100 },
  picture: { width: isTablet ? 203 : 90, height: isTablet ? 114 : 90, margin: 0, borderRadius: 16 },
});
