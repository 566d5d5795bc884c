import type { ReactNode } from 'react';

import { movement, MovingView } from './MovingView';
import { prefersStillness } from './prefersStillness';

interface SpinProps {
  /** Milliseconds of one turn. */
  duration: number;
  children: ReactNode;
}

/** Turns its content clockwise, over and over. */
export const Spin = ({ duration, children }: SpinProps) => (
  <MovingView style={!prefersStillness() && [spin, { animationDuration: `${duration}ms` }]}>{children}</MovingView>
);

export const spin = movement({
  animationName: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationDuration: '2000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
});
