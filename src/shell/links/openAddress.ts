import { isWebAddress, openBrowserTab, openLink } from '@/platform/links';
import { Signal } from '@/platform/Signal';

/** Links that lead to a place in the app, from the app itself. */
export const ownLinks = new Signal<string>();

const isOwn = (address: string): boolean => /^tavo:\/\//i.test(address);

/** Opens an address that the service sent: a place in the app, a web page, a mail or a call; nothing else. */
export function openAddress(address: string): void {
  if (isOwn(address)) ownLinks.emit(address);
  else void (isWebAddress(address) ? openBrowserTab(address) : openLink(address));
}
