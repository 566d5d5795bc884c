import Animated, { useAnimatedProps, withTiming } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { prefersStillness } from '@/ui/motion/prefersStillness';

import { BOX, DISC, hiddenLength, LINE, type PieProps, SIZE } from './pieShape';

const Slice = Animated.createAnimatedComponent(Circle);

/** How much is left of something. */
export function Pie({ share, color, ground }: PieProps) {
  const hidden = hiddenLength(share);
  const duration = prefersStillness() ? 0 : 300;
  const slice = useAnimatedProps(() => ({ strokeDashoffset: withTiming(hidden, { duration }) }), [hidden, duration]);
  return (
    <Svg
      viewBox={BOX}
      width={SIZE}
      height={SIZE}
      style={{ transform: [{ scaleX: -1 }, { rotate: '-90deg' }] }}
      aria-hidden
    >
      <Circle {...DISC} fill={ground} />
      <Slice {...LINE} stroke={color} animatedProps={slice} />
    </Svg>
  );
}
