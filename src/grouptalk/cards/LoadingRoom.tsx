import { StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { cardStyles } from './cardStyles';

/** A room that is on its way. */
export const LoadingRoom = () => (
  <View style={cardStyles.card}>
    <View style={cardStyles.head}>
      <ShimmerPlaceholder loading width="40%" shimmerStyle={styles.line} />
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
  line: { margin: 0 },
  member: { width: 35, height: 35, margin: 0 },
  button: { width: 72, height: 36, margin: 0 },
});
