import type { AppStateEvents } from './types';

/** A page that is hidden, or left, may never run again. */
export const appState: AppStateEvents = {
  listen(listener) {
    const follow = () => listener(document.visibilityState === 'visible');
    const leave = () => listener(false);
    document.addEventListener('visibilitychange', follow);
    window.addEventListener('pagehide', leave);
    return () => {
      document.removeEventListener('visibilitychange', follow);
      window.removeEventListener('pagehide', leave);
    };
  },
};
