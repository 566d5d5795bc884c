import { useEffect } from 'react';

import { appState } from '@/platform/appState';
import { updates } from '@/platform/updates';

import { AppUpdater, type UpdaterOptions } from './AppUpdater';

const updater = new AppUpdater(updates);

/** For the settings: looks for an update now, and says so when there is none. */
export const { doUpdateIfAvailableWithNoti } = updater;

/** Looks for updates at the start and whenever the app comes back; the options are those of the first drawing. */
export function useAppUpdater(options: UpdaterOptions): void {
  useEffect(() => {
    const stop = updater.start(options);
    const stopFollowing = appState.listen((isActive) => {
      if (isActive) updater.resume(options);
    });
    return () => {
      stopFollowing();
      stop();
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
