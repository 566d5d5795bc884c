import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { withToken } from '@/core/session/ownPages';

/** The page of a level's rating, open for the learner. Empty until it is known, and where there is none. */
export function useRatingPage(historyId: number | undefined): string {
  const [page, setPage] = useState('');
  useEffect(() => {
    if (!historyId) return;
    let isThere = true;
    const ask = async () => {
      const address = withToken(expectSuccess(await api.popup.getLinkRate(historyId)).data?.embed_url ?? '');
      if (isThere) setPage(address);
    };
    ask().catch((error: unknown) => console.warn('[ROOM] a rating has no page', error));
    return () => void (isThere = false);
  }, [historyId]);
  return page;
}
