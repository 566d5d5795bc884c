import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useIsInFront } from '../overlay/useIsInFront';
import { prefersStillness } from './prefersStillness';
import type { SweepProps } from './types';

/** Moves its content across the box from left to right, over and over. */
export function Sweep({ delay = 0, children }: SweepProps) {
  const animationPlayState = useIsInFront() ? 'running' : 'paused';
  const isStill = prefersStillness();
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, !isStill && { ...movement, animationDelay: delay, animationPlayState }]}
    >
      {children}
    </Animated.View>
  );
}

const movement = {
  animationName: { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '100%' }] } },
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-in-out',
} as const;
