import { Signal } from '@/platform/Signal';
import { loadString, remove, saveString, StorageKey } from '@/platform/storage';

import type { Tokens } from '../model/records';

const ended = new Signal();
let number = 0;

/**
 * One learner's stay on this device. Whoever keeps something that belongs to the learner registers it here for
 * clearing; what belongs to the device (language, configuration, device id) stays.
 */
export const session = {
  /** Changes whenever a session ends: an answer that comes under another number is a late one. */
  get number(): number {
    return number;
  },

  start(tokens: Tokens): void {
    saveString(StorageKey.ACCESS_TOKEN, tokens.access_token);
    saveString(StorageKey.REFRESH_TOKEN, tokens.refresh_token);
  },

  end(): void {
    number++;
    remove(StorageKey.ACCESS_TOKEN);
    remove(StorageKey.REFRESH_TOKEN);
    remove(StorageKey.CHILD_ACCESS_TOKEN);
    remove(StorageKey.CHILD_REFRESH_TOKEN);
    remove(StorageKey.ROOM_CURRENT_INPUT_TEXT);
    ended.emit();
  },

  /** Returns the removal. */
  onEnd: ended.listen,

  /** True while the device still holds the token that the service refused, and not that of a newer sign-in. */
  holds: (accessToken: string): boolean => loadString(StorageKey.ACCESS_TOKEN) === accessToken,
};
