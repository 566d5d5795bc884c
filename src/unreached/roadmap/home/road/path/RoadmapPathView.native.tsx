import { Path, Svg, type SvgProps } from 'react-native-svg';

import { LINE, ROAD } from './road';

/** The dashed road, in whatever box it is given. */
export const RoadmapPathView = (props: SvgProps) => (
  <Svg viewBox={`0 0 ${ROAD.width} ${ROAD.height}`} {...props}>
    <Path {...LINE} />
  </Svg>
);
