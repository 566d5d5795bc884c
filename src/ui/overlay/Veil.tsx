import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Motion } from '../motion';
import { DURATION } from '../motion/types';

interface VeilProps {
  isShown: boolean;
  /** From 0, clear, to 1, black. */
  dim: number;
  duration?: number;
  onPress?: () => void;
}

/** Darkens what lies below and keeps touches away from it. */
export function Veil({ isShown, dim, duration, onPress }: VeilProps) {
  const shownAt = useRef(0);
  useEffect(() => {
    if (isShown) shownAt.current = Date.now();
  }, [isShown]);
  // While it comes, a press is the second half of the double tap that has brought it.
  const press = () => {
    if (Date.now() - shownAt.current > DURATION) onPress?.();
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
