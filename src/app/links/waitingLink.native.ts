import { Linking } from 'react-native';

import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { groupRoomOf } from '@/shell/links/groupRoomOf';

let waiting: Promise<string | null | undefined> = Promise.resolve(null);

/** A link to a group room that opens the app, or that a guest opens later, waits for the sign-in. */
export function keepLinks(): void {
  waiting = Linking.getInitialURL();
  Linking.addEventListener('url', ({ url }) => {
    if (!selectIsAuthorized(store.getState())) waiting = Promise.resolve(url);
  });
}

/** Gives it to whoever can follow it now. */
export async function takeLink(): Promise<string | undefined> {
  const link = waiting;
  waiting = Promise.resolve(null);
  const address = (await link) ?? '';
  return groupRoomOf(address) === undefined ? undefined : address;
}
