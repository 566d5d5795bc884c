import type { CrashReports } from './types';

const nothing = (): void => undefined;

/** The services take reports of installed apps only: in a browser its own console keeps them. */
export const crashReports: CrashReports = {
  start: nothing,
  wrap: (root) => root,
  setExtras: nothing,
  followNavigation: nothing,
  setUser: nothing,
  record: nothing,
};
