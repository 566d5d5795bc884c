import { gradually } from '@/ui/motion/gradually';

/** A slice is a thick line around the middle: as long a part of it is drawn as is left. */
const RADIUS = 5;
const ROUND = 2 * Math.PI * RADIUS;

export interface PieProps {
  /** From 0 to 1. It shrinks clockwise, from the top. */
  share: number;
  color: string;
  ground: string;
}

export const SIZE = 20;
export const BOX = `0 0 ${4 * RADIUS} ${4 * RADIUS}`;
export const DISC = { cx: 2 * RADIUS, cy: 2 * RADIUS, r: 2 * RADIUS };
export const LINE = { ...DISC, r: RADIUS, fill: 'none', strokeWidth: 2 * RADIUS, strokeDasharray: [ROUND, ROUND] };

/** How much of the line is hidden. */
export const hidden = (share: number) => ({
  strokeDashoffset: ROUND * (1 - share),
  transition: gradually('stroke-dashoffset 300ms').transition,
});
