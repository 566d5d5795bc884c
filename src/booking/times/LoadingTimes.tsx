import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

const DAYS = [0, 1, 2, 3, 4];
const TIMES = [0, 1, 2, 3, 4, 5];

/** The shape of the days and times that are on their way. */
export const LoadingTimes = () => (
  <View style={styles.times}>
    <View style={styles.days}>
      {DAYS.map((day) => (
        <ShimmerPlaceholder key={day} loading shimmerStyle={styles.day} />
      ))}
    </View>
    {TIMES.map((time) => (
      <ShimmerPlaceholder key={time} loading shimmerStyle={styles.time} />
    ))}
  </View>
);

/**
 * Five chips of 76 with four gaps of 8 take 412, more than many phones are wide; `overflow` cuts
 * off what doesn't fit.
 */
const styles = StyleSheet.create({
  times: { flex: 1, gap: 8, paddingHorizontal: SPACE.page, paddingTop: 12, overflow: 'hidden' },
  days: { flexDirection: 'row', gap: 8, marginBottom: 16 },
  day: { width: 76, height: 44, borderRadius: 22, margin: 0 },
  time: { height: 48, borderRadius: 12, margin: 0 },
});
