import { useEffect, useEffectEvent } from 'react';

import { onNews } from '@/realtime';

/** Calls when another learner may have done something. */
export function useNews(follow: () => void): void {
  const hear = useEffectEvent(follow);
  useEffect(() => onNews(() => hear()), []);
}
