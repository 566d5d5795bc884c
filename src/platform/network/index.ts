import type { Network } from './types';

export const network: Network = {
  /** Browsers don't tell it. */
  carrier: async () => '',
  isOffline: () => globalThis.navigator?.onLine === false,
  onReturn(listener) {
    globalThis.addEventListener?.('online', listener);
    return () => globalThis.removeEventListener('online', listener);
  },
};
