import Animated from 'react-native-reanimated';

import { prefersStillness } from './prefersStillness';
import type { FlipProps } from './types';
import { useHasChanged } from './useHasChanged';

/** A card with two sides: each comes with a turn about the upright axis. */
export function Flip({ isTurned, style, children }: FlipProps) {
  const isStill = prefersStillness();
  const moves = useHasChanged(isTurned) && !isStill;
  return <Animated.View style={[style, moves && (isTurned ? back : front)]}>{children}</Animated.View>;
}

/** Smaller while it stands on its edge: what is near looks larger, and would leave the card's room. */
const from = (rotateY: string) =>
  ({
    animationName: {
      from: { transform: [{ perspective: 2400 }, { rotateY }, { scale: 0.8 }] },
      to: { transform: [{ perspective: 2400 }, { rotateY: '0deg' }, { scale: 1 }] },
    },
    animationDuration: 350,
    animationTimingFunction: 'ease-out',
  }) as const;

const back = from('-90deg');
const front = from('90deg');
