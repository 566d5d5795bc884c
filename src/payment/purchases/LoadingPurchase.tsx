import { StyleSheet, View } from 'react-native';

import { Divider, ShimmerPlaceholder } from '@/ui';

/** Begins where the words will. */
const LINE = { marginHorizontal: 0 };

const Bar = ({ width }: { width: number }) => <ShimmerPlaceholder loading width={width} shimmerStyle={LINE} />;

/** The shape of a purchase that is on its way: what has become of it, what was bought, and the total. */
export const LoadingPurchase = () => (
  <>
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
  </>
);

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 12 },
  disc: { width: 64, height: 64, margin: 0, borderRadius: 32 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  total: { height: 24, margin: 0 },
});
