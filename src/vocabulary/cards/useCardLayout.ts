import { column } from '@/ui/layout/column';
import { useScreenSize } from '@/ui/layout/useScreenSize';

/** On each side of a card, to the next one. */
export const GAP = 6;
const EDGES = 32;

/** The neighbours of a card show their edges. It grows no wider than other cards of the app. */
export function useCardLayout() {
  const { width } = useScreenSize();
  const edges = Math.max(EDGES, (width - Number(column.maxWidth)) / 2 - GAP);
  return { edges, cardWidth: width - 2 * (edges + GAP) };
}
