import type { LocalNotifications } from './types';

/** A browser shows them only for pages in the background; an open page has notices of its own. */
export const localNotifications: LocalNotifications | undefined = undefined;
