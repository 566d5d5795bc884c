import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersStillness } from './prefersStillness';
import type { FlipProps } from './types';
import { useHasChanged } from './useHasChanged';

/** A card with two sides: each comes with a turn about the upright axis. */
export function Flip({ isTurned, style, children }: FlipProps) {
  const moves = useHasChanged(isTurned) && !prefersStillness();
  return <View style={[style, moves && [styles.turn, isTurned ? styles.back : styles.front]]}>{children}</View>;
}

/** Smaller while it stands on its edge: what is near looks larger, and would leave the card's room. */
const from = (angle: string) => ({
  animationKeyframes: {
    '0%': { transform: `perspective(2400px) rotateY(${angle}) scale(0.8)` },
    '100%': { transform: 'perspective(2400px) rotateY(0deg) scale(1)' },
  },
});

const styles = StyleSheet.create({
  turn: { animationDuration: '350ms', animationTimingFunction: 'ease-out' } as ViewStyle,
  back: from('-90deg') as ViewStyle,
  front: from('90deg') as ViewStyle,
});
