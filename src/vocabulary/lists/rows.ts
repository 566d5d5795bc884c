import { FLOATING_ROOM } from '../book/FloatingBar';

/** Around the rows of the word book's lists. */
export const ROWS = { padding: 16, paddingBottom: FLOATING_ROOM } as const;
