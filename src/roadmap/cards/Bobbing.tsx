import type { ReactNode } from 'react';

import { movement, RestingView } from '@/ui/motion/MovingView';
import { prefersStillness } from '@/ui/motion/prefersStillness';

/** Sinks a little and rises again, over and over. */
export const Bobbing = ({ children }: { children: ReactNode }) => (
  <RestingView style={!prefersStillness() && bob}>{children}</RestingView>
);

const bob = movement({
  animationName: { from: { transform: 'translateY(0px)' }, to: { transform: 'translateY(10px)' } },
  animationDuration: '1000ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
});
