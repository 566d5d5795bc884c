/*
 * Fills the place of a topic with the same frame a real one uses, one shimmer covering the picture
 * area and another, 60% wide, standing where the title goes.
 */
import { StyleSheet } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { CellFrame } from './CellFrame';

/** A topic that is on its way. */
export const LoadingCell = () => (
  <CellFrame picture={<ShimmerPlaceholder loading style={StyleSheet.absoluteFill} shimmerStyle={styles.picture} />}>
    <ShimmerPlaceholder loading style={styles.line} shimmerStyle={styles.title} />
  </CellFrame>
);

const styles = StyleSheet.create({
  picture: { height: '100%', margin: 0, borderRadius: 0 },
  line: { flex: 1 },
  title: { width: '60%', height: 16, margin: 0 },
});
