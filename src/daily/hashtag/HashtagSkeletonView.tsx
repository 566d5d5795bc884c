import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

const ROWS = [0, 1, 2, 3];
const COLUMNS = Array.from({ length: NUM_OF_COLS }, (_, column) => column);

/** The shape of the topics that are on their way. */
export const HashtagSkeletonView = () =>
  ROWS.map((row) => (
    <View key={row} style={styles.row}>
      {COLUMNS.map((column) => (
        <View key={column} style={styles.cell}>
          <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
          <View style={styles.texts}>
            <ShimmerPlaceholder loading shimmerStyle={styles.line} />
            <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.short]} />
          </View>
          <ShimmerPlaceholder loading shimmerStyle={styles.pill} />
        </View>
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, flexDirection: 'row', gap: 12, padding: SPACE.page },
  picture: { width: 84, height: 84, margin: 0, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  line: { height: 14, margin: 0 },
  short: { width: '60%' },
  pill: { width: 64, height: 28, margin: 0 },
});
