import { StyleSheet, View } from 'react-native';

import { Divider, ShimmerPlaceholder } from '@/ui';

import { PartCard } from './PartCard';

/** The shape of a purchase that is on its way. */
export const LoadingPurchase = () => (
  <PartCard>
    <View aria-hidden style={styles.status}>
      <ShimmerPlaceholder loading shimmerStyle={styles.disc} />
      <ShimmerPlaceholder loading width={160} />
      <ShimmerPlaceholder loading width={200} />
    </View>
    <Divider />
    <ShimmerPlaceholder loading width={110} />
    <View style={styles.line}>
      <ShimmerPlaceholder loading width={140} />
      <ShimmerPlaceholder loading width={90} />
    </View>
    <Divider />
    <View style={styles.line}>
      <ShimmerPlaceholder loading width={100} />
      <ShimmerPlaceholder loading width={120} shimmerStyle={styles.total} />
    </View>
  </PartCard>
);

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 12 },
  disc: { width: 64, height: 64, margin: 0, borderRadius: 32 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  total: { height: 24 },
});
