import { useEffect } from 'react';
import { AppState } from 'react-native';

import { updates } from '@/platform/updates';

import { AppUpdater, type UpdaterOptions } from './AppUpdater';

const updater = new AppUpdater(updates);

/** For the settings: looks for an update now, and says so when there is none. */
export const { doUpdateIfAvailableWithNoti } = updater;

/** Looks for updates at the start and whenever the app comes back; the options are those of the first drawing. */
export function useAppUpdater(options: UpdaterOptions): void {
  useEffect(() => {
    const stop = updater.start(options);
    let last: string = AppState.currentState ?? '';
    const subscription = AppState.addEventListener('change', (state) => {
      if (/inactive|background/.test(last) && state === 'active') updater.resume(options);
      last = state;
    });
    return () => {
      subscription.remove();
      stop();
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
