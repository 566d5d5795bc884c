import type { Strip } from '../overlay/titles';

/** Where something of this height covers none of the strips: in the wanted place, or as little below it as possible. */
export function clearOf(strips: readonly Strip[], wanted: number, height: number): number {
  let place = wanted;
  for (const { top, bottom } of [...strips].sort((a, b) => a.top - b.top)) {
    if (place < bottom && place + height > top) place = bottom;
  }
  return place;
}
