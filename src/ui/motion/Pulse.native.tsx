import Animated from 'react-native-reanimated';

import { prefersStillness } from './prefersStillness';
import type { PulseProps } from './types';

/** A disc that grows and fades, over and over: something is on its way. */
export const Pulse = ({ size, color }: PulseProps) => (
  <Animated.View
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      prefersStillness() ? { opacity: 0.5 } : movement,
    ]}
  />
);

const movement = {
  animationName: {
    from: { transform: [{ scale: 0 }], opacity: 1 },
    to: { transform: [{ scale: 1 }], opacity: 0 },
  },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
} as const;
