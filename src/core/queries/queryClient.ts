import { dehydrate, type DehydratedState, hydrate, QueryCache, QueryClient } from '@tanstack/react-query';

import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import { load, remove, save, StorageKey } from '@/platform/storage';

import { session } from '../session/session';
import { throttled } from '../throttled';
import { onQueriesCleared } from './clearQueries';

const KEPT_FOR_MS = 86_400_000;
const SAVES_EVERY_MS = 5000;

interface SavedCache {
  savedAt: number;
  state: DehydratedState;
}

/** Lists fetched from the service, kept for a day and across restarts. */
export const queryClient = new QueryClient({
  // Most screens say nothing of a list that they could not have.
  queryCache: new QueryCache({ onError: (error, { queryKey }) => console.warn('[QUERIES]', ...queryKey, error) }),
  // The HTTP client retries by itself.
  defaultOptions: {
    queries: { gcTime: KEPT_FOR_MS, retry: false, refetchOnWindowFocus: false, refetchOnReconnect: false },
  },
});

function restore(): void {
  try {
    const saved = load<SavedCache>(StorageKey.QUERY_CACHE);
    if (saved && Date.now() - saved.savedAt < KEPT_FOR_MS) hydrate(queryClient, saved.state);
  } catch {
    remove(StorageKey.QUERY_CACHE);
  }
}

function persist(): void {
  if (!session.isOwn()) return;
  const state = dehydrate(queryClient);
  if (state.queries.length > 0) save(StorageKey.QUERY_CACHE, { savedAt: Date.now(), state } satisfies SavedCache);
  else remove(StorageKey.QUERY_CACHE);
}

restore();
queryClient.getQueryCache().subscribe(throttled(persist, SAVES_EVERY_MS));
// A reload within the window would bring back an older answer, and take it for a fresh one.
appState.listen((isActive) => {
  if (!isActive) persist();
});
// What a lost connection has kept back from those who still wait for it.
network.onReturn(
  () => void queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' }),
);
onQueriesCleared(() => {
  queryClient.clear();
  // While one list after the other went, those that were left may have been saved once more.
  persist();
});
