import { StyleSheet, View } from 'react-native';

import { Divider, ShimmerPlaceholder } from '@/ui';

const Bar = ({ width }: { width: number }) => <ShimmerPlaceholder loading width={width} />;

/** In the shape of a purchase, until it is known. */
export const PurchaseComing = () => (
  <>
    <View style={styles.status}>
      <ShimmerPlaceholder loading shimmerStyle={styles.disc} />
      <Bar width={180} />
      <Bar width={220} />
    </View>
    <Divider />
    <View style={styles.row}>
      <View>
        <Bar width={110} />
        <Bar width={80} />
        <Bar width={140} />
      </View>
      <Bar width={48} />
    </View>
    <Divider />
    <View style={styles.row}>
      <Bar width={96} />
      <Bar width={56} />
    </View>
  </>
);

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 12 },
  disc: { width: 64, height: 64, margin: 0, borderRadius: 32 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
