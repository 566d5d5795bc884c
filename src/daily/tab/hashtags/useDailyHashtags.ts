import { useEffect, useMemo } from 'react';

import { api } from '@/core/api';
import type { Hashtag } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import { useFetchListHashtag } from '@/core/queries/dailyQueries';
import { useStateOf } from '@/core/State';

import { useTabReload } from '../rows/useTabReload';

const NONE: Hashtag[] = [];

/**
 * Two rows that are read column by column: the first hashtag above the second, the third above the fourth. They are made
 * once for each list: to the strip new rows are a reason to ask for the next page.
 */
const useSplitHashtag = (hashtags: readonly Hashtag[]) =>
  useMemo(
    () => ({
      row1: hashtags.filter((_, index) => index % 2 === 0),
      row2: hashtags.filter((_, index) => index % 2 === 1),
    }),
    [hashtags],
  );

/** All hashtags, page by page. The first page of an earlier visit is there at once. */
export function useDailyHashtags() {
  const { data: first, isError, refetch } = useFetchListHashtag();
  // With another first page the list begins anew, and what is still to come of the old one lands nowhere.
  const pages = useMemo(
    () => new Pages<Hashtag>(async (next) => (next || !first ? api.common.getHashtag(next) : first)),
    [first],
  );
  useEffect(() => {
    if (first) void pages.refresh();
  }, [pages, first]);
  useTabReload(!first && refetch);

  const { rows, isLoaded, isLoadingMore, failed } = useStateOf(pages.state);
  return {
    ...useSplitHashtag(isLoaded ? rows : (first?.data ?? NONE)),
    isLoading: !first && !isError,
    isLoadingMore,
    hasFailed: first ? failed === 'next' : isError,
    /** The next page, or the first if that is still missing. */
    getListHashtagLoadmore: () => void (first ? pages.loadMore() : refetch()),
  };
}
