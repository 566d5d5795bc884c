export * from './constants';
export { getActiveRouteName } from './getActiveRouteName';
export { navigationRef } from './navigationRef';
export { $router } from './router';
export { type Popover, UIManager } from './UIManager';
