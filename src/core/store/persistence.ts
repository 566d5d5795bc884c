import { device } from '@/platform/device';
import { getAccessToken, loadString, remove, saveString, StorageKey } from '@/platform/storage';

import { configSlice, type ConfigState } from './configSlice';
import type { UserState } from './userSlice';

/** The slices that survive a restart; the others start anew. */
export interface SavedState {
  configure?: ConfigState;
  USER?: UserState;
}

const APP_STATE = 'APP_STATE';
const USER = 'USER';

function parse<T>(key: string): T | undefined {
  try {
    return JSON.parse(loadString(key)) as T;
  } catch {
    return undefined;
  }
}

/** Without the app's part there is no restored state at all. */
export function restoreState(): SavedState | undefined {
  const previousBuild = loadString(StorageKey.CACHE_BUILD_NUMBER);
  saveString(StorageKey.CACHE_BUILD_NUMBER, device.buildNumber);
  if (previousBuild !== device.buildNumber) remove(`${USER}_${previousBuild}`);

  const app = parse<SavedState>(APP_STATE);
  if (!app) return undefined;
  // An older version may have saved fewer fields.
  const configure = { ...configSlice.getInitialState(), ...app.configure };
  const user = parse<UserState>(USER);
  if (!user) return { configure };
  const { isTestTrail: _, ...restored } = user;
  return { configure, USER: restored };
}

export function saveState({ USER: user, configure }: Required<SavedState>): void {
  saveString(APP_STATE, JSON.stringify({ configure }));
  // Where the tokens say otherwise, another tab has signed in or out since: its copy counts.
  const isSignedIn = user.authStatus === 'authorized';
  if (isSignedIn === (getAccessToken() !== undefined)) saveString(USER, JSON.stringify(user));
}
