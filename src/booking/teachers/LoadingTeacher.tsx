import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { mediaShape } from './mediaShape';
import { useTeacherColumns } from './useTeacherColumns';

/** One row of teachers that is on its way. */
export function LoadingTeacher() {
  const columns = useTeacherColumns();
  return (
    <View style={styles.row}>
      {Array.from({ length: columns }, (_, place) => (
        <View key={place} style={styles.card}>
          <ShimmerPlaceholder loading shimmerStyle={[mediaShape, styles.media]} />
          <View style={styles.info}>
            <ShimmerPlaceholder loading shimmerStyle={styles.avatar} />
            <View style={styles.texts}>
              <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.name]} />
              <ShimmerPlaceholder loading shimmerStyle={[styles.line, styles.rating]} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  card: { flex: 1, margin: SPACE.gridCell, borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
  media: { height: 'auto', margin: 0, borderRadius: 0 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: 4 },
  line: { height: 12 },
  name: { width: '60%' },
  rating: { width: '40%' },
});
