export { AppUpdatesProvider } from './AppUpdatesProvider';
export { doUpdateIfAvailableWithNoti } from './useAppUpdater';
