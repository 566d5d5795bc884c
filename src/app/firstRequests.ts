import { State } from '@/core/State';
import { selectIsAuthorized } from '@/core/store/accessors';
import { fetchAllSticker, fetchCountries, fetchLevel, syncRemoteConfig } from '@/core/store/configSlice';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchRegionAction } from '@/core/store/userSlice';

/** The configuration is waited for no longer than this. */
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

/** Asks while the app is still being put together. The first screen waits for its texts, too. */
export function sendFirstRequests(texts: Promise<void>): void {
  void store.dispatch(fetchRegionAction());
  if (selectIsAuthorized(store.getState())) void store.dispatch(fetchMissingInformationAction());
  void Promise.all([configure(), texts]).then(() => isReady.set(true));
  setTimeout(() => isReady.set(true), WAITS_FOR_MS);
}

/** Who opened the app without a network may have turned it on since. */
export function makeUpForFirstRequests(): void {
  if (isConfigured.get()) return;
  void configure();
  void store.dispatch(fetchRegionAction());
  sendLaterRequests();
}
