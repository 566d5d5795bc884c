import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** The first recordings, on their way. */
export const ListenRoomSkeletonView = () =>
  [0, 1].map((row) => (
    <View key={row} style={styles.row}>
      <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
      <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
      <ShimmerPlaceholder loading shimmerStyle={styles.button} />
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    marginBottom: SPACE.cards,
    borderRadius: 16,
    paddingVertical: 24,
    backgroundColor: COLOR.gray[50],
  },
  picture: { width: 64, height: 64, borderRadius: 32, margin: 0 },
  button: { width: 76, height: 36, borderRadius: 18, margin: 0 },
});
