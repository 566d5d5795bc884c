import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { FOOT } from './ExamFoot';

const OPTIONS = [0, 1, 2, 3];

/** The shape of a question that is on its way. */
export const ExamSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.question}>
      <ShimmerPlaceholder loading width={280} shimmerStyle={styles.line} />
      <ShimmerPlaceholder loading width={180} shimmerStyle={styles.line} />
    </View>
    {OPTIONS.map((place) => (
      <ShimmerPlaceholder key={place} loading shimmerStyle={styles.option} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  /** Begins under the progress. */
  page: { ...paddedColumn, flex: 1, gap: SPACE.blocks, paddingTop: 52, paddingBottom: 16 + FOOT },
  question: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { height: 28 },
  option: { height: 60, margin: 0, borderRadius: 30 },
});
