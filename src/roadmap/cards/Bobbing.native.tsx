import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { prefersStillness } from '@/ui/motion/prefersStillness';

/** Sinks a little and rises again, over and over. */
export const Bobbing = ({ children }: { children: ReactNode }) => (
  <Animated.View style={!prefersStillness() && movement}>{children}</Animated.View>
);

const movement = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: 10 }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;
