import { Signal } from '@/platform/Signal';
import { remove } from '@/platform/storage';

import { session } from '../session/session';

export const QUERY_CACHE_KEY = 'QUERY_CACHE';

const cleared = new Signal();

/** The cache itself comes with the first signed-in screen. */
export const onQueriesCleared = cleared.listen;

/** Drops every fetched list and the saved copy. */
export function clearQueries(): void {
  remove(QUERY_CACHE_KEY);
  cleared.emit();
}

session.onEnd(clearQueries);
