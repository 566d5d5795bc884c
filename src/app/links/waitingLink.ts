import { groupRoomOf } from '@/shell/links/groupRoomOf';

const KEY = 'tavo:link';

/** It survives reloads, and ends with the window. Some browsers forbid it. */
function windowStorage(): Storage | undefined {
  try {
    return window.sessionStorage;
  } catch {
    return undefined;
  }
}

/** Keeps a link to a group room that has opened the app until the sign-in. In the address each reload would open it. */
export function keepLinks(): void {
  const { href } = location;
  if (groupRoomOf(href) === undefined) return;
  windowStorage()?.setItem(KEY, href);
  history.replaceState(history.state, '', '/');
}

/** The kept link, for the signed-in learner. It is given out once. */
export async function takeLink(): Promise<string | undefined> {
  const link = windowStorage()?.getItem(KEY) ?? undefined;
  windowStorage()?.removeItem(KEY);
  return link;
}
