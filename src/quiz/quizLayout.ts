import { isTablet } from '@/ui/layout/deviceLayout';

/** Of the card, and of the progress above it. */
export const QUIZ_WIDTH = isTablet ? '60%' : '100%';

/** Of an answer in words. */
export const ANSWER_HEIGHT = isTablet ? 64 : 52;

/** Of the bar that ends a tablet's card: a verdict of two lines doesn't move the question. */
export const BAR_HEIGHT = 88;
