import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

interface CellFrameProps {
  /** Fills its place. */
  picture: ReactNode;
  /** Below it. */
  children: ReactNode;
}

/** The shape of a topic, also while it is on its way. */
export const CellFrame = ({ picture, children }: CellFrameProps) => (
  <View style={styles.cell}>
    <View style={styles.picture}>{picture}</View>
    <View style={styles.row}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  cell: {
    borderWidth: 1,
    borderColor: COLOR.gray[200],
    borderRadius: 16,
    backgroundColor: COLOR.white,
    overflow: 'hidden',
  },
  /** On a phone held sideways there is still room for the title. */
  picture: { aspectRatio: 343 / 150, maxHeight: 180 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, padding: 12 },
});
