import { State } from '@/core/State';
import { selectIsAuthorized } from '@/core/store/accessors';
import { fetchAllSticker, fetchCountries, fetchLevel, syncRemoteConfig } from '@/core/store/configSlice';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchRegionAction } from '@/core/store/userSlice';

/** What the first screen needs of the service is waited for no longer than this. */
const WAITS_FOR_MS = 3000;

/** The first screen may show. */
export const isReady = new State(false);
/** The service's configuration came. */
export const isConfigured = new State(false);

/** What no first screen needs: before it, these would only keep it waiting. */
export function sendLaterRequests(): void {
  void store.dispatch(fetchCountries());
  void store.dispatch(fetchLevel());
  void store.dispatch(fetchAllSticker());
}

const configure = (): Promise<void> =>
  store
    .dispatch(syncRemoteConfig())
    .then(() => isConfigured.set(true))
    .catch(() => undefined);

/** A guest's first page hangs on the region, and a new device doesn't know it yet. */
async function learnRegion(): Promise<void> {
  const state = store.getState();
  const isAwaited = !selectIsAuthorized(state) && state.USER.isGlobalIP === undefined;
  const asked = store.dispatch(fetchRegionAction()).catch(() => undefined);
  if (isAwaited) await asked;
}

/** Asks while the app is still being put together. The first screen waits for its texts, too. */
export function sendFirstRequests(texts: Promise<void>): void {
  const region = learnRegion();
  if (selectIsAuthorized(store.getState())) void store.dispatch(fetchMissingInformationAction());
  void Promise.all([configure(), region, texts]).then(() => isReady.set(true));
  setTimeout(() => isReady.set(true), WAITS_FOR_MS);
}

/** Who opened the app without a network may have turned it on since. */
export function makeUpForFirstRequests(): void {
  if (isConfigured.get()) return;
  void configure();
  void store.dispatch(fetchRegionAction());
  sendLaterRequests();
}
