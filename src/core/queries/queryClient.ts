import { dehydrate, type DehydratedState, hydrate, QueryClient } from '@tanstack/react-query';

import { load, remove, save } from '@/platform/storage';

import { session } from '../session/session';
import { throttled } from '../throttled';

const DAY = 86_400_000;
const SAVE_WINDOW = 5000;
const KEY = 'QUERY_CACHE';

interface SavedCache {
  savedAt: number;
  state: DehydratedState;
}

/** Lists fetched from the service, kept for a day and across restarts. */
export const queryClient = new QueryClient({
  // The HTTP client retries by itself.
  defaultOptions: { queries: { gcTime: DAY, retry: false, refetchOnWindowFocus: false, refetchOnReconnect: false } },
});

function restore(): void {
  try {
    const saved = load<SavedCache>(KEY);
    if (saved && Date.now() - saved.savedAt < DAY) hydrate(queryClient, saved.state);
  } catch {
    remove(KEY);
  }
}

function persist(): void {
  const state = dehydrate(queryClient);
  if (state.queries.length > 0) save(KEY, { savedAt: Date.now(), state } satisfies SavedCache);
  else remove(KEY);
}

/** Drops every fetched list and the saved copy. */
export function clearQueries(): void {
  queryClient.clear();
  remove(KEY);
}

restore();
queryClient.getQueryCache().subscribe(throttled(persist, SAVE_WINDOW));
session.onEnd(clearQueries);
