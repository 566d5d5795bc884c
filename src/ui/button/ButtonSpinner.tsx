import { StyleSheet, View } from 'react-native';

import { ChasingDots } from '../icons/ChasingDots';

/** Centred over a button whose content keeps its place while it works. */
export function ButtonSpinner({ color, size }: { color?: string; size: number }) {
  return (
    <View style={styles.over}>
      <ChasingDots color={color} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
