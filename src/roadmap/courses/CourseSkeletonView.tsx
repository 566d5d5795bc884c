import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { CardFrame } from './CardFrame';
import { useColumns } from './useColumns';

/** The first courses with their headings, while they are on their way: the one that goes on is larger. */
export function CourseSkeletonView() {
  const columns = useColumns();
  return (
    <PageSkeleton style={styles.sections}>
      {[2, 1].map((places, at) => (
        <View key={places} style={[styles.section, { width: `${(100 * Math.min(places, columns)) / columns}%` }]}>
          <ShimmerPlaceholder loading style={styles.heading} shimmerStyle={styles.level} />
          <CardFrame
            isLarge={at === 0}
            picture={<ShimmerPlaceholder loading shimmerStyle={styles.picture} />}
            button={<ShimmerPlaceholder loading shimmerStyle={[styles.step, at === 0 && styles.largeStep]} />}
          >
            <ShimmerPlaceholder
              loading
              style={styles.line}
              shimmerStyle={[styles.title, at === 0 && styles.largeTitle]}
            />
            <ShimmerPlaceholder loading style={styles.line} shimmerStyle={styles.count} />
          </CardFrame>
        </View>
      ))}
    </PageSkeleton>
  );
}

const styles = StyleSheet.create({
  /** They stand where the courses will. */
  sections: { gap: 49, paddingVertical: 16, paddingHorizontal: SPACE.gridEdge },
  section: { gap: 8, paddingHorizontal: SPACE.gridCell },
  heading: { paddingVertical: 6 },
  level: { width: 120, height: 16, margin: 0 },
  picture: { height: 96, margin: 0, borderRadius: 0 },
  step: { width: 80, height: 36, margin: 0 },
  largeStep: { width: 112, height: 44 },
  line: { paddingVertical: 2 },
  title: { width: '80%', height: 16, margin: 0 },
  largeTitle: { height: 22 },
  count: { width: '50%', height: 14, margin: 0 },
});
