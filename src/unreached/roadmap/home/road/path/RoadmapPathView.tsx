import type { SVGProps } from 'react';

import { LINE, ROAD } from './road';

/** The dashed road, in whatever box it is given. */
export const RoadmapPathView = (props: SVGProps<SVGSVGElement>) => (
  <svg viewBox={`0 0 ${ROAD.width} ${ROAD.height}`} overflow="visible" aria-hidden {...props}>
    <path {...LINE} />
  </svg>
);
