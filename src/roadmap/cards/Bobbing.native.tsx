import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { prefersStillness } from '@/ui/motion/prefersStillness';
import { useIsInFront } from '@/ui/overlay/useIsInFront';

/** Sinks a little and rises again, over and over. */
export function Bobbing({ children }: { children: ReactNode }) {
  const animationPlayState = useIsInFront() ? 'running' : 'paused';
  return <Animated.View style={!prefersStillness() && { ...movement, animationPlayState }}>{children}</Animated.View>;
}

const movement = {
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: 10 }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;
