import type { Network } from './types';

export const network: Network = {
  /** Browsers don't tell it. */
  carrier: async () => '',
  isOffline: () => globalThis.navigator?.onLine === false,
  onReturn(listener) {
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  },
};
