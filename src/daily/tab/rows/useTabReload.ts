import { useEffect, useRef } from 'react';

import { useDaily } from '../feed';

type Refetch = (options: { cancelRefetch: boolean }) => unknown;

/** For blocks with a list of their own: they ask anew whenever the tab does so before the learner's eyes. */
export function useTabReload(refetch: Refetch | false): void {
  const { isFetching } = useDaily();
  const latest = useRef(refetch);
  useEffect(() => {
    latest.current = refetch;
  });
  useEffect(() => {
    // Who is asking already goes on.
    if (isFetching && latest.current) latest.current({ cancelRefetch: false });
  }, [isFetching]);
}
