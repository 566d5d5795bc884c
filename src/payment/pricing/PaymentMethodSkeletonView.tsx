import { StyleSheet } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

/** Two ways to pay that are on their way. */
export const PaymentMethodSkeletonView = () => (
  <>
    <ShimmerPlaceholder loading shimmerStyle={styles.row} />
    <ShimmerPlaceholder loading shimmerStyle={styles.row} />
  </>
);

const styles = StyleSheet.create({ row: { height: 56, margin: 0, borderRadius: 14 } });
