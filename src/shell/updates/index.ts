export { AppUpdatesProvider } from './AppUpdatesProvider';
export { doUpdateIfAvailableWithNoti, useAppUpdater } from './useAppUpdater';
