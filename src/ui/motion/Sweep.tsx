import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Moves its content across the box from left to right, over and over. */
export function Sweep({ children }: { children: ReactNode }) {
  return <View style={styles.sweep}>{children}</View>;
}

const styles = StyleSheet.create({
  sweep: {
    ...StyleSheet.absoluteFill,
    animationKeyframes: { '0%': { transform: 'translateX(-100%)' }, '100%': { transform: 'translateX(100%)' } },
    animationDuration: '1.5s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
