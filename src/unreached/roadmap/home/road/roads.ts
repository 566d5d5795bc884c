import type { ViewStyle } from 'react-native';

import { fromLeft } from '@/ui/layout/fromLeft';

import { ROAD } from './path/road';

interface Road {
  /** With the stations, which reach beyond the drawn line. */
  width: number;
  height: number;
  /** Where the line lies in it. */
  line: ViewStyle;
  /** The middles of the levels' pictures, from the first level on. Large or small, no picture touches another. */
  stations: readonly (readonly [x: number, y: number])[];
}

/** From the lower left along the bottom, and back along the top. */
export const ACROSS: Road = {
  width: 1179,
  height: 758,
  line: { ...fromLeft(86), top: 134 },
  stations: [
    [166, 514],
    [439, 582],
    [713, 566],
    [1030, 380],
    [753, 148],
    [479, 164],
    [170, 148],
  ],
};

/** For an upright page: the same line from the lower left up one side, and down the other. */
export const UPRIGHT: Road = {
  width: 740,
  height: 1256,
  line: {
    ...fromLeft(90),
    top: 152,
    transformOrigin: 'top left',
    transform: [{ translateX: ROAD.height }, { translateY: ROAD.width }, { scaleY: -1 }, { rotate: '90deg' }],
  },
  stations: [
    [246, 1072],
    [150, 784],
    [166, 482],
    [300, 142],
    [600, 450],
    [590, 750],
    [590, 1050],
  ],
};
