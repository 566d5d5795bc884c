import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { Id } from '@/core/model/Id';

/** The page of a level's rating, as an `EmbeddedPage` takes it. `finish` has the last word on its address. */
export function useRatingPage(historyId: Id | undefined, finish = (address: string) => address) {
  const [url, setUrl] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const [latest] = useState(() => new Latest());

  const ask = async () => {
    const isCurrent = latest.ask();
    setFailed(false);
    try {
      const address = historyId && expectSuccess(await api.popup.getLinkRate(historyId)).data?.embed_url;
      if (!address) throw new Error('there is none');
      if (isCurrent()) setUrl(finish(address));
    } catch (error) {
      console.warn('[LEVEL] a rating has no page', error);
      if (isCurrent()) setFailed(true);
    }
  };
  useEffect(() => {
    void ask();
    return () => latest.withdraw();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [historyId]);
  return { url, hasFailed, onRetry: () => void ask() };
}
