/*
 * Draws two cards with placeholders for the name, the sessions and the price of a plan. It is used
 * in the plan step while that loads and in the skeleton of the whole page.
 */
import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** Begins where the words will. */
const LINE = { marginHorizontal: 0 };

/** Two plans that are on their way. */
export const PricingSkeletonView = () => (
  <View style={styles.list}>
    {[0, 1].map((place) => (
      <View key={place} style={styles.card}>
        <ShimmerPlaceholder loading shimmerStyle={styles.name} />
        <ShimmerPlaceholder loading width={80} shimmerStyle={LINE} />
        <ShimmerPlaceholder loading shimmerStyle={styles.price} />
      </View>
    ))}
  </View>
);

/**
 * Gap, padding and the radius of the name follow `CourseItem`, so that the real cards take over in
 * much the same place.
 */
const styles = StyleSheet.create({
  list: { gap: SPACE.blocks },
  card: { gap: 12, borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 14, padding: SPACE.card },
  name: { width: 100, height: 28, margin: 0, borderRadius: 12 },
  price: { width: 180, height: 36, margin: 0, borderRadius: 12 },
});
