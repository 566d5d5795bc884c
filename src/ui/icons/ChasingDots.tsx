import { StyleSheet, View, type ViewStyle } from 'react-native';

import { COLOR } from '../theme';

/** Two dots that chase each other around a circle, each growing while the other shrinks. */
export function ChasingDots({ size = 18, color = COLOR.blue }: { size?: number; color?: string }) {
  const dot = { width: size * 0.6, height: size * 0.6, borderRadius: size * 0.3, backgroundColor: color };
  return (
    <View style={[{ width: size, height: size }, styles.turn]}>
      <View style={[dot, styles.first]} />
      <View style={[dot, styles.second]} />
    </View>
  );
}

const beat = {
  animationKeyframes: { '0%, 100%': { transform: 'scale(0)' }, '50%': { transform: 'scale(1)' } },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

// Animations of the browser's own: they run beside the program and need no animation library.
const styles = StyleSheet.create({
  turn: {
    animationKeyframes: { '100%': { transform: 'rotate(360deg)' } },
    animationDuration: '2s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
  first: { ...beat, position: 'absolute', top: 0, right: 0 } as ViewStyle,
  second: { ...beat, position: 'absolute', bottom: 0, left: 0, animationDelay: '-1s' } as ViewStyle,
});
