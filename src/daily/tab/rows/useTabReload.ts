import { useEffect, useRef } from 'react';

import { useDaily } from '../useDaily';

/** For blocks with a list of their own: they ask anew whenever the tab does so before the learner's eyes. */
export function useTabReload(reload: () => unknown): void {
  const { isFetching } = useDaily();
  const latest = useRef(reload);
  useEffect(() => {
    latest.current = reload;
  });
  useEffect(() => {
    if (isFetching) latest.current();
  }, [isFetching]);
}
