import type { Splash } from './types';

/** In a browser the page itself shows the logo until the first screen covers it. */
export const splash: Splash = { keep: () => undefined, hide: () => undefined };
