import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersStillness } from './prefersStillness';
import type { SpinProps } from './types';

/** Turns its content clockwise, over and over. */
export const Spin = ({ duration, children }: SpinProps) => (
  <View style={!prefersStillness() && [styles.spin, { animationDuration: `${duration}ms` }]}>{children}</View>
);

const styles = StyleSheet.create({
  spin: {
    animationKeyframes: { '100%': { transform: 'rotate(360deg)' } },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
