import type { IconName } from '@/ui';

const STARS = [1, 2, 3, 4, 5];

/** Five stars; half of one counts from half a point on. */
export const starsOf = (rating: number): IconName[] =>
  STARS.map((star) => (rating >= star ? 'starfull' : rating >= star - 0.5 ? 'starhalf' : 'starempty'));
