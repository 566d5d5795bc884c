/** From the top of a letter to its bottom. */
export const LETTER_COLORS = ['#FF6D03', '#FFB803'] as const;
