import { tokenFor } from '@/core/session/ownPages';

/** The address of a gifted course's page, which wants to know who reads it and in which language. */
export function giftedPage(address: string, language = ''): string {
  let url: URL;
  try {
    url = new URL(address);
  } catch {
    // The browser page says that it is none.
    return address;
  }
  url.searchParams.set('platform', 'android');
  url.searchParams.set('token', tokenFor(address));
  url.searchParams.set('lang', language.toLowerCase());
  return url.href;
}
