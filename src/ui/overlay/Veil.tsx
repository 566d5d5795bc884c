import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Motion } from '../motion';

interface VeilProps {
  isShown: boolean;
  /** From 0, clear, to 1, black. */
  dim: number;
  duration?: number;
  onPress?: () => void;
}

/** A finger that taps twice does so within this time. */
const SECOND_TAP = 350;

/** Darkens what lies below and keeps touches away from it. */
export function Veil({ isShown, dim, duration, onPress }: VeilProps) {
  const shownAt = useRef(0);
  useEffect(() => {
    if (isShown) shownAt.current = Date.now();
  }, [isShown]);
  // The second tap was meant for the button that has just brought it.
  const press = () => {
    if (Date.now() - shownAt.current > SECOND_TAP) onPress?.();
  };
  return (
    <Motion
      isShown={isShown}
      duration={duration}
      style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0, 0, 0, ${dim})` }]}
    >
      <Pressable style={StyleSheet.absoluteFill} onPress={press} accessible={false} tabIndex={-1} />
    </Motion>
  );
}
