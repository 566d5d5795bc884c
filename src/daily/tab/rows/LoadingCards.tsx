import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';

export interface CardSize {
  width: number;
  height: number;
  /** Between two cards. */
  gap?: number;
}

/** Cards side by side that are on their way. */
export function LoadingCards({ width, height, gap = SPACE.cards }: CardSize) {
  const count = Math.ceil(useScreenSize().width / width);
  return (
    <View style={[styles.row, { gap }]}>
      {Array.from({ length: count }, (_, place) => (
        <ShimmerPlaceholder key={place} loading shimmerStyle={[styles.card, { width, height }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: SPACE.page, paddingVertical: 4, overflow: 'hidden' },
  card: { margin: 0, borderRadius: 16 },
});
