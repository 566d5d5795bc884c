import { ownLinks } from '@/shell/links';
import { groupRoomOf } from '@/shell/links/groupRoomOf';

/**
 * Follows the link to a group room that opened the app. It stays in the address until somebody is signed in, so a guest
 * may reload the page, and is then taken out of it: a later reload opens nothing.
 */
export function openWaitingLink(): void {
  const { href } = location;
  if (groupRoomOf(href) === undefined) return;
  history.replaceState(history.state, '', '/');
  ownLinks.emit(href);
}
