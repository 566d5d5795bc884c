import { StorageKey } from '@/platform/storage';

import { settings } from '../config/settings';
import { session } from './session';

function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** A page of the service itself, and not only one that it names. */
export const isOwnPage = (address: string): boolean => settings.ownPages.includes(originOf(address) ?? '');

/** The learner's access token, as the page may have it: pages of others get an empty one. */
export const tokenFor = (address: string): string => (isOwnPage(address) ? session.token(StorageKey.ACCESS_TOKEN) : '');

/** The address with the learner's access token under `key`. Raises when the text is no address. */
export function withToken(address: string, key = 'token'): string {
  const url = new URL(address);
  url.searchParams.set(key, tokenFor(address));
  return url.href;
}
