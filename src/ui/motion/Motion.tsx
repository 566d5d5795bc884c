import type { ViewStyle } from 'react-native';

import { MovingView } from './MovingView';
import { prefersStillness } from './prefersStillness';
import { MOVES_FOR_MS, type MotionProps } from './types';
import { usePresence } from './usePresence';

const at = (move: object, opacity = 1) => ({ transform: [move], opacity }) as ViewStyle;

/** How it looks when it is away, and in its place. */
const LOOKS: Record<NonNullable<MotionProps['from']>, [ViewStyle, ViewStyle]> = {
  top: [at({ translateY: '-100%' }), at({ translateY: 0 })],
  bottom: [at({ translateY: '100%' }), at({ translateY: 0 })],
  left: [at({ translateX: -40 }, 0), at({ translateX: 0 })],
  right: [at({ translateX: 40 }, 0), at({ translateX: 0 })],
  below: [at({ translateY: 40 }, 0), at({ translateY: 0 })],
  fade: [{ opacity: 0 }, { opacity: 1 }],
  zoom: [at({ scale: 0.8 }, 0), at({ scale: 1 })],
};

/** Moves its content in and out. The device runs the movement by itself, whatever the program is busy with. */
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
  const way = isIn ? `${time}ms cubic-bezier(0.2, 0.8, 0.2, 1) ${delay}ms` : `${time}ms ease-in`;
  const transition = { transition: `transform ${way}, opacity ${way}` } as ViewStyle;
  return <MovingView {...rest} style={[style, transition, LOOKS[from][isIn ? 1 : 0]]} />;
}
