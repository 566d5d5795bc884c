/*
 * Draws the slice natively from two circles: a filled ground, and over it a thick stroke whose
 * dash offset hides the share that is gone.
 */
import Animated from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { BOX, DISC, hidden, LINE, type PieProps, SIZE } from './pieShape';

/**
 * Made once, outside the component: made anew in each render, it would be another type and mount
 * again. It takes the offset of `hidden` as `animatedProps`.
 */
const Slice = Animated.createAnimatedComponent(Circle);

/** How much is left of something. */
export const Pie = ({ share, color, ground }: PieProps) => (
  <Svg
    viewBox={BOX}
    width={SIZE}
    height={SIZE}
    style={{ transform: [{ scaleX: -1 }, { rotate: '-90deg' }] }}
    aria-hidden
  >
    <Circle {...DISC} fill={ground} />
    <Slice {...LINE} stroke={color} animatedProps={hidden(share)} />
  </Svg>
);
