import { windowValues } from '@/platform/storage/windowValues';
import { groupRoomOf } from '@/shell/links/groupRoomOf';

const KEY = 'link';

/** Keeps a link to a group room that has opened the app until the sign-in. In the address each reload would open it. */
export function keepLinks(): void {
  const { href } = location;
  if (groupRoomOf(href) === undefined) return;
  windowValues.set(KEY, href);
  history.replaceState(history.state, '', '/');
}

/** The kept link, for the signed-in learner. It is given out once. */
export async function takeLink(): Promise<string | undefined> {
  const link = windowValues.get(KEY);
  windowValues.remove(KEY);
  return typeof link === 'string' ? link : undefined;
}
