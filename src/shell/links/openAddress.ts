import { isWebAddress, openBrowserTab, openLink } from '@/platform/links';
import { Signal } from '@/platform/Signal';

import { groupRoomOf } from './groupRoomOf';

/** Links that lead to a place in the app, from the app itself. */
export const ownLinks = new Signal<string>();

/** Whether it leads to a place in the app. Learners send each other the web addresses of group rooms. */
export const isOwnAddress = (address: string): boolean =>
  /^tavo:\/\//i.test(address) || (isWebAddress(address) && groupRoomOf(address) !== undefined);

/** Opens an address that the service sent: a place in the app, a web page, a mail or a call; nothing else. */
export function openAddress(address: string): void {
  if (isOwnAddress(address)) ownLinks.emit(address);
  else void (isWebAddress(address) ? openBrowserTab(address) : openLink(address));
}
