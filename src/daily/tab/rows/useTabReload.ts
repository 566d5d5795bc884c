import { useEffect } from 'react';

import { useDaily } from '../feed';

type Refetch = (options: { cancelRefetch: boolean }) => unknown;

/** For blocks with a list of their own: they ask anew whenever the tab does so before the learner's eyes. */
export function useTabReload(refetch: Refetch | false): void {
  const { isFetching } = useDaily();
  useEffect(() => {
    // Who is asking already goes on.
    if (isFetching && refetch) refetch({ cancelRefetch: false });
  }, [isFetching, refetch]);
}
