import { I18nManager, type ViewStyle } from 'react-native';

const { isRTL } = I18nManager.getConstants();

/**
 * Where a view stands whose place was measured or drawn from the left. Phones on which one reads from the right take
 * "left" for "right".
 */
export const fromLeft = (x: number): ViewStyle => (isRTL ? { right: x } : { left: x });

/** The same for one that was measured from both sides. */
export const fromSides = ({ left, right }: { left: number; right: number }): ViewStyle =>
  isRTL ? { left: right, right: left } : { left, right };
