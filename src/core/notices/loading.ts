import { State } from '../State';

export const isLoadingShown = new State(false);

/** The overlay that covers the app while something must not be interrupted: shown or not, without a count. */
export const $loading = {
  show: (): void => isLoadingShown.set(true),
  hide: (): void => isLoadingShown.set(false),
};
