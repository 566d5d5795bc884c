import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '../layout/space';

interface GridRowProps<Item> {
  items: readonly Item[];
  columns: number;
  children: (item: Item, place: number) => ReactNode;
}

/** Cards side by side, as wide in the last row as in all others. */
export const GridRow = <Item,>({ items, columns, children }: GridRowProps<Item>) => (
  <View style={styles.row}>
    {Array.from({ length: columns }, (_, place) => {
      const item = items[place];
      return (
        <View key={place} style={styles.place}>
          {item && children(item, place)}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: SPACE.page, paddingBottom: 16 },
  place: { flex: 1 },
});
