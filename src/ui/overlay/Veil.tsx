import { Pressable, StyleSheet } from 'react-native';

import { Motion } from '../motion';

interface VeilProps {
  isShown: boolean;
  /** From 0, clear, to 1, black. */
  dim: number;
  duration?: number;
  onPress?: () => void;
}

/** Darkens what lies below and keeps touches away from it. */
export const Veil = ({ isShown, dim, duration, onPress }: VeilProps) => (
  <Motion
    isShown={isShown}
    duration={duration}
    style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0, 0, 0, ${dim})` }]}
  >
    <Pressable style={StyleSheet.absoluteFill} onPress={onPress} accessible={false} tabIndex={-1} />
  </Motion>
);
