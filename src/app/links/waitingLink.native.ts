import { Linking } from 'react-native';

import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { groupRoomOf } from '@/shell/links/groupRoomOf';

let waiting: Promise<string | null | undefined> = Promise.resolve(null);

/** Keeps a link to a group room until the sign-in, whether it has opened the app or comes later. */
export function keepLinks(): void {
  waiting = Linking.getInitialURL();
  Linking.addEventListener('url', ({ url }) => {
    if (!selectIsAuthorized(store.getState())) waiting = Promise.resolve(url);
  });
}

/** The kept link, for the signed-in learner. It is given out once. */
export async function takeLink(): Promise<string | undefined> {
  const link = waiting;
  waiting = Promise.resolve(null);
  const address = (await link) ?? '';
  return groupRoomOf(address) === undefined ? undefined : address;
}
