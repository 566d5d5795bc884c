import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { GridRow } from '@/ui/list/GridRow';

import { column } from '../layout/column';

const ROWS = [0, 1, 2, 3];
const SIDE = Array.from({ length: NUM_OF_COLS }, (_, place) => place + 1);

/** Topics that are on their way. */
export const LoadingCells = () => (
  <View style={column}>
    {ROWS.map((row) => (
      <GridRow key={row} items={SIDE} columns={NUM_OF_COLS}>
        {() => <ShimmerPlaceholder loading shimmerStyle={styles.cell} />}
      </GridRow>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cell: { height: 200, margin: 0, borderRadius: 16 },
});
