import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { CARD_FRAME, CARD_ROOM } from './cardFrame';
import { GAP, useCardLayout } from './useCardLayout';

/** The shape of the first card, and of the progress above it. */
export function LoadingCard() {
  const { edges } = useCardLayout();
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <ShimmerPlaceholder loading style={styles.progress} shimmerStyle={styles.bar} />
      </View>
      <View style={[styles.place, { paddingHorizontal: edges + GAP }]}>
        <View style={CARD_ROOM}>
          <View style={styles.card}>
            <ShimmerPlaceholder loading width={160} shimmerStyle={styles.word} />
            <ShimmerPlaceholder loading width={90} />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACE.blocks },
  band: { height: 52, justifyContent: 'center', backgroundColor: COLOR.white },
  progress: paddedColumn,
  bar: { height: 10, marginHorizontal: 0 },
  /** Below it the buttons will stand. */
  place: { flex: 1, justifyContent: 'center', paddingBottom: 92 },
  card: { ...CARD_FRAME, alignItems: 'center', justifyContent: 'center' },
  word: { height: 32 },
});
