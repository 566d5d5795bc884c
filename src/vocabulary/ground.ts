import { COLOR } from '@/ui/theme';

/** Below the word book's white cards and tabs. */
export const GROUND = COLOR.background[500];
