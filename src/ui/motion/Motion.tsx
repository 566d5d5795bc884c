import { View, type ViewStyle } from 'react-native';

import { prefersStillness } from './prefersStillness';
import { MOVES_FOR_MS, type MotionProps } from './types';
import { usePresence } from './usePresence';

const AWAY: Record<NonNullable<MotionProps['from']>, ViewStyle> = {
  top: { transform: 'translateY(-100%)' },
  bottom: { transform: 'translateY(100%)' },
  left: { transform: 'translateX(-40px)', opacity: 0 },
  right: { transform: 'translateX(40px)', opacity: 0 },
  below: { transform: 'translateY(40px)', opacity: 0 },
  fade: { opacity: 0 },
  zoom: { transform: 'scale(0.8)', opacity: 0 },
};

const IN_PLACE: ViewStyle = { transform: 'none', opacity: 1 };

/** Moves its content in and out. The browser runs the movement by itself, whatever the program is busy with. */
export function Motion({
  isShown,
  from = 'fade',
  duration = MOVES_FOR_MS,
  delay = 0,
  style,
  onGone,
  ...rest
}: MotionProps) {
  const time = prefersStillness() ? 0 : duration;
  const { isPresent, isIn } = usePresence(isShown, time, onGone);
  if (!isPresent) return null;
  const transition = {
    transitionProperty: 'transform, opacity',
    transitionDuration: `${time}ms`,
    transitionDelay: `${isIn ? delay : 0}ms`,
    transitionTimingFunction: isIn ? 'cubic-bezier(0.2, 0.8, 0.2, 1)' : 'ease-in',
  } as ViewStyle;
  return <View {...rest} style={[style, transition, isIn ? IN_PLACE : AWAY[from]]} />;
}
