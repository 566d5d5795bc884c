/** The parameters of a paged list's `next`. A name given twice keeps its last value. */
export const cursorParams = (next?: string | null): Record<string, string> =>
  Object.fromEntries(new URLSearchParams(next ?? ''));
