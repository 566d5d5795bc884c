import type { ViewProps, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useIsInFront } from '../overlay/useIsInFront';
import type { Movement } from './types';

export const MovingView = Animated.View;

export function RestingView({ style, ...view }: ViewProps) {
  const animationPlayState = useIsInFront() ? 'running' : 'paused';
  return <Animated.View {...view} style={[style, { animationPlayState }]} />;
}

export const movement = (it: Movement) => it as ViewStyle;
