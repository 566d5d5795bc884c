import { StyleSheet } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

/** A topic that is on its way. */
export const LoadingCell = () => <ShimmerPlaceholder loading shimmerStyle={styles.cell} />;

const styles = StyleSheet.create({
  cell: { height: 200, margin: 0, borderRadius: 16 },
});
