import type { Analytics } from './types';

/** The outside services count installed apps only: a browser tells them nothing. */
export const analytics: Analytics = { logEvent: () => undefined, setUser: () => undefined };
