import { Signal } from '@/platform/Signal';
import { getAccessToken, loadString, remove, saveString, StorageKey } from '@/platform/storage';

import type { Tokens } from '../model/records';

/** Names the session that the device holds. New tokens leave it as it is. */
const SESSION_ID = 'SESSION_ID';

/** What goes when the session ends, also where nobody has loaded the code that keeps it. */
const OF_THE_SESSION = [
  SESSION_ID,
  StorageKey.ACCESS_TOKEN,
  StorageKey.REFRESH_TOKEN,
  StorageKey.CHILD_ACCESS_TOKEN,
  StorageKey.CHILD_REFRESH_TOKEN,
  StorageKey.ROOM_CURRENT_INPUT_TEXT,
  StorageKey.QUERY_CACHE,
  StorageKey.LEFT_GROUP_ROOMS,
];

const newId = (): string => `${Date.now()}-${Math.random()}`;

const ended = new Signal();
let number = 0;
/** The session that this window shows; "" while nobody is signed in here. */
let ownId = loadString(SESSION_ID);

// An older version gave its sessions no name.
if (!ownId && getAccessToken()) saveString(SESSION_ID, (ownId = newId()));

/**
 * One learner's stay on this device. Whoever keeps something that belongs to the learner registers it here for
 * clearing; what belongs to the device (language, configuration, device id) stays.
 *
 * All windows of a browser share the device's storage. A window whose session has ended elsewhere, or given way to
 * another learner's, may neither read nor change what belongs to the learner there.
 */
export const session = {
  /** Changes whenever a session ends: an answer that comes under another number is a late one. */
  get number(): number {
    return number;
  },

  /** False when the device holds another session than this window shows, or none any more. */
  isOwn: (): boolean => loadString(SESSION_ID) === ownId,

  /** Somebody is signed in here, but no longer on the device. */
  isLost: (): boolean => ownId !== '' && !session.isOwn(),

  start(tokens: Tokens): void {
    // Whoever is signed in gives way, in another window, too: what the device still keeps of that learner goes first.
    if (ownId || !session.isOwn()) {
      ownId = loadString(SESSION_ID);
      session.end();
    }
    ownId = newId();
    saveString(SESSION_ID, ownId);
    session.renew(tokens);
  },

  renew({ access_token, refresh_token }: Tokens): void {
    saveString(StorageKey.ACCESS_TOKEN, access_token);
    saveString(StorageKey.REFRESH_TOKEN, refresh_token);
  },

  end(): void {
    number++;
    if (session.isOwn()) OF_THE_SESSION.forEach(remove);
    ownId = '';
    ended.emit();
  },

  /** Returns the removal. */
  onEnd: ended.listen,

  /** One of the stored tokens; "" when it is not this window's. */
  token: (key: string): string => (key && session.isOwn() ? loadString(key) : ''),

  /** True while the device still holds the token that the service refused, and not that of a newer sign-in. */
  holds: (accessToken: string): boolean => loadString(StorageKey.ACCESS_TOKEN) === accessToken,
};
