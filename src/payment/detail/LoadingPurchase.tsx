/*
 * Draws grey shapes in the order of the card they stand in for: status, course, total and way of
 * paying, parted by the same dividers. It needs no data, so it can be shown before anything is
 * known of the purchase.
 */
import { StyleSheet, View } from 'react-native';

import { Divider, ShimmerPlaceholder } from '@/ui';

import { PartCard } from './PartCard';

/** Begins where the words will. */
const LINE = { marginHorizontal: 0 };

/**
 * A line of text that is still missing; only its width differs from place to place.
 */
const Bar = ({ width }: { width: number }) => <ShimmerPlaceholder loading width={width} shimmerStyle={LINE} />;

/** The shape of a purchase that is on its way. */
export const LoadingPurchase = () => (
  <PartCard>
    <View aria-hidden style={styles.status}>
      <ShimmerPlaceholder loading shimmerStyle={styles.disc} />
      <Bar width={160} />
      <Bar width={200} />
    </View>
    <Divider />
    <Bar width={110} />
    <View style={styles.line}>
      <Bar width={140} />
      <Bar width={90} />
    </View>
    <Divider />
    <View style={styles.line}>
      <Bar width={100} />
      <ShimmerPlaceholder loading width={120} shimmerStyle={styles.total} />
    </View>
    <Divider />
    <Bar width={130} />
    <View style={styles.method}>
      <ShimmerPlaceholder loading shimmerStyle={styles.sign} />
      <Bar width={90} />
    </View>
  </PartCard>
);

/**
 * The disc is a circle because its radius of 32 is half of 64. `sign` has the 50 by 50 of the
 * payment icon in `InfomationPaymentCard`, so a change there belongs here too.
 */
const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 12 },
  disc: { width: 64, height: 64, margin: 0, borderRadius: 32 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  total: { height: 24, margin: 0 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 50, height: 50, margin: 0, borderRadius: 12 },
});
