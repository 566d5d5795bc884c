import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { cardStyles } from './cardStyles';

/** The skeleton of a room's card. */
export const LoadingRoom = () => (
  <View style={cardStyles.card}>
    <View style={cardStyles.head}>
      <ShimmerPlaceholder loading shimmerStyle={styles.time} />
    </View>
    <ShimmerPlaceholder loading width="30%" shimmerStyle={styles.line} />
    <ShimmerPlaceholder loading width="80%" shimmerStyle={styles.line} />
    <View style={cardStyles.end}>
      <ShimmerPlaceholder loading shimmerStyle={styles.member} />
      <ShimmerPlaceholder loading shimmerStyle={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  time: { width: 96, margin: 0 },
  line: { margin: 0 },
  member: { width: 35, height: 35, margin: 0 },
  button: { width: 72, height: 36, margin: 0 },
});
