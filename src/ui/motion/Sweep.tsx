import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { movement, RestingView } from './MovingView';
import { prefersStillness } from './prefersStillness';

interface SweepProps {
  delay?: number;
  children: ReactNode;
}

/** Moves its content across the box from left to right, over and over. */
export const Sweep = ({ delay = 0, children }: SweepProps) => (
  <RestingView style={[StyleSheet.absoluteFill, !prefersStillness() && [sweep, { animationDelay: `${delay}ms` }]]}>
    {children}
  </RestingView>
);

const sweep = movement({
  animationName: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
  animationDuration: '1500ms',
  animationIterationCount: 'infinite',
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-in-out',
});
