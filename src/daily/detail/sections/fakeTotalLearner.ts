/** A count as it is told: 999, then 1.0K. Nobody is not told at all. */
export function fakeTotalLearner(count: number): string {
  if (count === 0) return '';
  return count < 1000 ? String(count) : `${(count / 1000).toFixed(1)}K`;
}
