import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';

import { Motion } from '../motion';

interface VeilProps {
  isShown: boolean;
  /** From 0, clear, to 1, black. */
  dim: number;
  duration?: number;
  onPress?: () => void;
}

/** A browser counts them, however busy it was between the two. */
const isSecondTap = ({ nativeEvent }: GestureResponderEvent): boolean =>
  ((nativeEvent as { detail?: number }).detail ?? 0) > 1;

/** Darkens what lies below and keeps touches away from it. A double tap that has opened a dialog doesn't close it. */
export const Veil = ({ isShown, dim, duration, onPress }: VeilProps) => (
  <Motion
    isShown={isShown}
    duration={duration}
    style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0, 0, 0, ${dim})` }]}
  >
    <Pressable
      style={StyleSheet.absoluteFill}
      onPress={(event) => isSecondTap(event) || onPress?.()}
      accessible={false}
      tabIndex={-1}
    />
  </Motion>
);
