import { BOX, DISC, hidden, LINE, type PieProps, SIZE } from './pieShape';

/** How much is left of something. */
export const Pie = ({ share, color, ground }: PieProps) => (
  <svg viewBox={BOX} width={SIZE} height={SIZE} style={{ transform: 'scaleX(-1) rotate(-90deg)' }} aria-hidden>
    <circle {...DISC} fill={ground} />
    <circle {...LINE} strokeDasharray={LINE.strokeDasharray.join(' ')} stroke={color} style={hidden(share)} />
  </svg>
);
