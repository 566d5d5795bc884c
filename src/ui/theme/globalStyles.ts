import { StyleSheet, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const shadow = (color: string, x: number, y: number, radius: number, opacity: number): ViewStyle => ({
  overflow: 'visible',
  shadowColor: color,
  shadowOffset: { width: x, height: y },
  shadowRadius: radius,
  shadowOpacity: opacity,
  elevation: 10,
});

const insets = initialWindowMetrics?.insets;

export const globalStyles = StyleSheet.create({
  shadow: shadow('black', 0, 5, 1, 0.15),
  shadowRight: shadow('black', 5, 5, 1, 0.15),
  shadowTop: shadow('black', 0, -2, 1, 0.13),
  shadowWhiteBottom: shadow('white', 0, 2, 1, 1),
  shadowAll: shadow('black', 0, 0, 1, 0.5),
  /** The insets at start; they follow no later change. */
  safeAreas: insets
    ? { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right, paddingBottom: insets.bottom }
    : {},
});

/** The name by which screens know the shared styles. */
export const $styles = globalStyles;
