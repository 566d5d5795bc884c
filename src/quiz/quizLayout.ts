import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

/** Of the card, and of the progress above it. */
export const QUIZ_WIDTH = isTablet ? '60%' : '100%';

/** Between the card's edge and the question. At 200 % zoom words need the room, or they would break. */
export const useQuestionPadding = (): number => (useIsZoomed() ? 12 : 32);

/** Of an answer in words. */
export const ANSWER_HEIGHT = isTablet ? 64 : 52;

/** Of the bar that ends a tablet's card: a verdict of two lines doesn't move the question. */
export const BAR_HEIGHT = 88;
