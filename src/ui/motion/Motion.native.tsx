import { useEffect, useRef } from 'react';
import { Animated, Dimensions, Easing } from 'react-native';

import { DURATION, type MotionProps } from './types';
import { usePresence } from './usePresence';

type Progress = Animated.Value;

const between = (progress: Progress, away: number, inPlace = 0) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [away, inPlace] });

function movement(from: NonNullable<MotionProps['from']>, progress: Progress) {
  const { height } = Dimensions.get('window');
  switch (from) {
    case 'top':
      return { transform: [{ translateY: between(progress, -height) }] };
    case 'bottom':
      return { transform: [{ translateY: between(progress, height) }] };
    case 'left':
      return { transform: [{ translateX: between(progress, -40) }], opacity: progress };
    case 'right':
      return { transform: [{ translateX: between(progress, 40) }], opacity: progress };
    case 'zoom':
      return { transform: [{ scale: between(progress, 0.8, 1) }], opacity: progress };
    case 'fade':
      return { opacity: progress };
  }
}

/** Moves its content in and out, on the platform's own animation thread. */
export function Motion({
  isShown,
  from = 'fade',
  duration = DURATION,
  delay = 0,
  style,
  onGone,
  ...rest
}: MotionProps) {
  const { isPresent, isIn } = usePresence(isShown, duration, onGone);
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const easing = isIn ? Easing.out(Easing.cubic) : Easing.in(Easing.ease);
    const toValue = isIn ? 1 : 0;
    Animated.timing(progress, { toValue, duration, delay: isIn ? delay : 0, easing, useNativeDriver: true }).start();
  }, [isIn, progress, duration, delay]);

  if (!isPresent) return null;
  return <Animated.View {...rest} style={[style, movement(from, progress)]} />;
}
