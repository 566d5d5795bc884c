import type { RatingScore } from '@/core/model/afterLessonRecords';
import type { TranslationKey } from '@/i18n';
import type { IconName } from '@/ui';

/** From one star to five. */
export const SCORE_LABELS = [
  'ratemod.verybad',
  'ratemod.bad',
  'ratemod.need_to_improve',
  'ratemod.good',
  'ratemod.very_good',
] as const satisfies readonly TranslationKey[];

export function faceOf(score: number): IconName {
  if (score === 0) return 'ratenone';
  if (score === 3) return 'ratethree';
  return score < 3 ? 'ratebad' : 'rategood';
}

/** What can be said with this score; the service may tell it in several groups. */
export const reasonsFor = (catalogue: readonly RatingScore[], score: number): RatingScore['comments'] =>
  catalogue.filter((group) => group.score === score).flatMap(({ comments }) => comments);
