import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { movement, MovingView } from './MovingView';
import { prefersStillness } from './prefersStillness';
import { useHasChanged } from './useHasChanged';

interface FlipProps {
  /** Its back is up. */
  isTurned: boolean;
  style?: StyleProp<ViewStyle>;
  /** The side that is up. */
  children: ReactNode;
}

/** A card with two sides: each comes with a turn about the upright axis. */
export function Flip({ isTurned, style, children }: FlipProps) {
  const moves = useHasChanged(isTurned) && !prefersStillness();
  return <MovingView style={[style, moves && (isTurned ? back : front)]}>{children}</MovingView>;
}

/** Smaller while it stands on its edge: what is near looks larger, and would leave the card's room. */
const turnFrom = (angle: string) =>
  movement({
    animationName: {
      from: { transform: `perspective(2400px) rotateY(${angle}) scale(0.8)` },
      to: { transform: 'perspective(2400px) rotateY(0deg) scale(1)' },
    },
    animationDuration: '350ms',
    animationTimingFunction: 'ease-out',
  });

const back = turnFrom('-90deg');
const front = turnFrom('90deg');
