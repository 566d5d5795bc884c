import Animated from 'react-native-reanimated';

import { prefersStillness } from './prefersStillness';
import type { SpinProps } from './types';

/** Turns its content clockwise, over and over. */
export const Spin = ({ duration, children }: SpinProps) => (
  <Animated.View style={!prefersStillness() && { ...movement, animationDuration: duration }}>{children}</Animated.View>
);

const movement = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;
