import type { Network } from './types';

/** Browsers don't tell it. */
export const network: Network = { carrier: async () => '' };
