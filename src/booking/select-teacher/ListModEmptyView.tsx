import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const ROWS = 4;

/** Teachers who are on their way. */
export const ListModEmptyView = ({ columns }: { columns: number }) => (
  <View style={styles.cards}>
    {Array.from({ length: ROWS * columns }, (_, card) => (
      <View key={card} style={[styles.cell, { width: `${100 / columns}%` }]}>
        <View style={styles.card}>
          <ShimmerPlaceholder loading shimmerStyle={styles.avatar} />
          <View style={styles.texts}>
            <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.name]} />
            <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.status]} />
          </View>
          <View>
            <ShimmerPlaceholder loading shimmerStyle={styles.button} />
            <ShimmerPlaceholder loading shimmerStyle={styles.button} />
          </View>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 48 },
  cell: { padding: SPACE.gridCell },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  avatar: { width: 52, height: 52, borderRadius: 26, margin: 0 },
  texts: { flex: 1, gap: 4 },
  line: { height: 12 },
  name: { width: '80%' },
  status: { width: '50%' },
  button: { width: 112, height: 32 },
});
