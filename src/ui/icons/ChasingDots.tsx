import { StyleSheet, type ViewStyle } from 'react-native';

import { movement, MovingView } from '../motion/MovingView';
import { spin } from '../motion/Spin';
import { COLOR } from '../theme';

/** Two dots that chase each other around a circle, each growing while the other shrinks. */
export function ChasingDots({ size = 18, color = COLOR.blue }: { size?: number; color?: string }) {
  const dot = { width: size * 0.6, height: size * 0.6, borderRadius: size * 0.3, backgroundColor: color };
  return (
    <MovingView style={[{ width: size, height: size }, spin]}>
      <MovingView style={[dot, styles.first, beat]} />
      <MovingView style={[dot, styles.second, beat]} />
    </MovingView>
  );
}

const beat = movement({
  animationName: { '0%, 100%': { transform: 'scale(0)' }, '50%': { transform: 'scale(1)' } },
  animationDuration: '2000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

const styles = StyleSheet.create({
  first: { position: 'absolute', top: 0, right: 0 },
  second: { position: 'absolute', bottom: 0, left: 0, animationDelay: '-1000ms' } as ViewStyle,
});
