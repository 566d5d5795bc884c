import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const PLACES = isTablet ? [0, 1, 2, 3] : [0, 1];

/** The first topics, while they are on their way. */
export const LoadingTopics = () => (
  <View style={styles.cards}>
    {PLACES.map((place) => (
      <View key={place} style={styles.place}>
        <View style={styles.card}>
          <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
          <View style={styles.foot}>
            <ShimmerPlaceholder loading width={140} />
            <ShimmerPlaceholder loading width={90} shimmerStyle={styles.button} />
          </View>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: isTablet ? '50%' : '100%' },
  card: { margin: SPACE.gridCell, borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
  picture: { height: 'auto', aspectRatio: 2, margin: 0, borderRadius: 0 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 12 },
  button: { height: 36, margin: 0 },
});
