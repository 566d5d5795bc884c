export * from './constants';
export { getActiveRouteName } from './getActiveRouteName';
export { $router } from './MainNavigation';
export { navigationRef } from './navigationRef';
export { type Popover, UIManager } from './UIManager';
