import type { ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { prefersStillness } from './prefersStillness';
import { MOVES_FOR_MS, type MotionProps } from './types';
import { usePresence } from './usePresence';

type Way = Record<'away' | 'inPlace', ViewStyle>;

const WAYS: Record<NonNullable<MotionProps['from']>, Way> = {
  top: { away: { transform: [{ translateY: '-100%' }] }, inPlace: { transform: [{ translateY: 0 }] } },
  bottom: { away: { transform: [{ translateY: '100%' }] }, inPlace: { transform: [{ translateY: 0 }] } },
  left: {
    away: { transform: [{ translateX: -40 }], opacity: 0 },
    inPlace: { transform: [{ translateX: 0 }], opacity: 1 },
  },
  right: {
    away: { transform: [{ translateX: 40 }], opacity: 0 },
    inPlace: { transform: [{ translateX: 0 }], opacity: 1 },
  },
  below: {
    away: { transform: [{ translateY: 40 }], opacity: 0 },
    inPlace: { transform: [{ translateY: 0 }], opacity: 1 },
  },
  fade: { away: { opacity: 0 }, inPlace: { opacity: 1 } },
  zoom: { away: { transform: [{ scale: 0.8 }], opacity: 0 }, inPlace: { transform: [{ scale: 1 }], opacity: 1 } },
};

/** Moves its content in and out. The phone runs the movement by itself, whatever the program is busy with. */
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
  const transition: CSSTransitionProperties = {
    transitionProperty: ['transform', 'opacity'],
    transitionDuration: time,
    transitionDelay: isIn ? delay : 0,
    transitionTimingFunction: isIn ? 'ease-out' : 'ease-in',
  };
  return <Animated.View {...rest} style={[style, transition, WAYS[from][isIn ? 'inPlace' : 'away']]} />;
}
