import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { useShare } from '@/ui/layout/useShare';

/** Of the card, and of the progress above it. */
export const useQuizWidth = () => useShare('60%');

/** Between the card's edge and the question. At 200 % zoom words need the room, or they would break. */
export const useQuestionPadding = (): number => (useIsZoomed() ? 12 : 32);

/** Less high, a phone has no room to spare. */
const LOW = 600;

/**
 * Answers in words stand large below each other. A picture above them needs some of the room, and on a phone held
 * sideways there is none.
 */
export function useAnswerLayout(hasPicture = false): { columns: number; height: number; gap: number } {
  const isWide = useIsWide();
  const isTight = useScreenSize().height < LOW || hasPicture;
  if (!isTight) return { columns: 1, height: 64, gap: SPACE.blocks };
  return { columns: isWide && !isTablet ? 2 : 1, height: 52, gap: SPACE.cards };
}

/** Of the bar that ends a tablet's card: a verdict of two lines doesn't move the question. */
export const BAR_HEIGHT = 88;
