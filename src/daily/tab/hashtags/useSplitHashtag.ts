import { useMemo } from 'react';

/**
 * Two rows that are read column by column: the first hashtag above the second, the third above the fourth. They are made
 * once for each list: to the strip new rows are a reason to ask for the next page.
 */
export const useSplitHashtag = <Hashtag>(hashtags: readonly Hashtag[]) =>
  useMemo(
    () => ({
      row1: hashtags.filter((_, index) => index % 2 === 0),
      row2: hashtags.filter((_, index) => index % 2 === 1),
    }),
    [hashtags],
  );
