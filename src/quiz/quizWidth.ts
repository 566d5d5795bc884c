import { isTablet } from '@/ui/layout/deviceLayout';

/** Of the card, and of the progress above it. */
export const QUIZ_WIDTH = isTablet ? '60%' : '100%';
