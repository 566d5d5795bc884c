import { groupRoomOf } from '@/shell/links/groupRoomOf';

const KEY = 'tavo:link';

/** Lasts over reloads, and as long as the window. Absent where the browser forbids it. */
function windowStorage(): Storage | undefined {
  try {
    return window.sessionStorage;
  } catch {
    return undefined;
  }
}

/** A link to a group room that opens the app waits for the sign-in. In the address it would open at each reload. */
export function keepLinks(): void {
  const { href } = location;
  if (groupRoomOf(href) === undefined) return;
  windowStorage()?.setItem(KEY, href);
  history.replaceState(history.state, '', '/');
}

/** Gives it to whoever can follow it now. */
export async function takeLink(): Promise<string | undefined> {
  const link = windowStorage()?.getItem(KEY) ?? undefined;
  windowStorage()?.removeItem(KEY);
  return link;
}
