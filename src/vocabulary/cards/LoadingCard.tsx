import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';

import { GAP, useCardLayout } from './useCardLayout';

/** The shape of the first card. */
export function LoadingCard() {
  const { edges } = useCardLayout();
  return (
    <View style={styles.page}>
      <ShimmerPlaceholder loading style={paddedColumn} shimmerStyle={styles.progress} />
      <ShimmerPlaceholder
        loading
        style={[styles.place, { paddingHorizontal: edges + GAP }]}
        shimmerStyle={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingVertical: 16 },
  progress: { height: 10, marginHorizontal: 0, marginVertical: 5 },
  place: { flex: 1, paddingBottom: 76 },
  card: { flex: 1, margin: 0, borderRadius: 24 },
});
