/*
 * Draws two empty rows in the place of the payment methods while these are loading.
 */
import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

/** Two ways to pay that are on their way. */
export const PaymentMethodSkeletonView = () => (
  <View style={styles.list}>
    <ShimmerPlaceholder loading shimmerStyle={styles.row} />
    <ShimmerPlaceholder loading shimmerStyle={styles.row} />
  </View>
);

/**
 * 56 is also the least height of a real row, so little moves when the list arrives.
 */
const styles = StyleSheet.create({
  list: { gap: SPACE.cards },
  row: { height: 56, margin: 0, borderRadius: 14 },
});
