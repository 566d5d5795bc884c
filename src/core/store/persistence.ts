import { device } from '@/platform/device';
import { loadString, remove, saveString, StorageKey } from '@/platform/storage';

import type { ConfigState } from './configSlice';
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
  const user = parse<UserState>(USER);
  if (!user && !app.USER) return app;
  const { isTestTrail: _, ...restored } = { ...app.USER, ...user } as UserState;
  return { ...app, USER: restored };
}

export function saveState({ USER: user, configure }: SavedState): void {
  saveString(USER, JSON.stringify(user));
  saveString(APP_STATE, JSON.stringify({ configure }));
}
