import { Linking } from 'react-native';

import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { ownLinks } from '@/shell/links';
import { groupRoomOf } from '@/shell/links/groupRoomOf';

let waiting = Linking.getInitialURL();

Linking.addEventListener('url', ({ url }) => {
  if (!selectIsAuthorized(store.getState())) waiting = Promise.resolve(url);
});

/** Follows the link to a group room that opened the app, or that a guest has opened since. */
export function openWaitingLink(): void {
  void waiting.then((link) => {
    if (link && groupRoomOf(link) !== undefined) ownLinks.emit(link);
  });
  waiting = Promise.resolve(null);
}
