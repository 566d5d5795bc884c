import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersStillness } from './prefersStillness';
import type { PulseProps } from './types';

/** A disc that grows and fades, over and over: something is on its way. */
export const Pulse = ({ size, color }: PulseProps) => (
  <View
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      prefersStillness() ? styles.still : styles.pulse,
    ]}
  />
);

const styles = StyleSheet.create({
  still: { opacity: 0.5 },
  pulse: {
    animationKeyframes: {
      '0%': { transform: 'scale(0)', opacity: 1 },
      '100%': { transform: 'scale(1)', opacity: 0 },
    },
    animationDuration: '1.2s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
});
