import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { EDGES } from './edges';

/** The shape of the first card. */
export const LoadingCard = () => (
  <View style={styles.page}>
    <ShimmerPlaceholder loading shimmerStyle={styles.progress} />
    <ShimmerPlaceholder loading style={styles.place} shimmerStyle={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingVertical: 16, paddingHorizontal: EDGES + 6 },
  progress: { height: 10, marginHorizontal: 0 },
  place: { flex: 1, paddingBottom: 76 },
  card: { flex: 1, margin: 0, borderRadius: 24 },
});
