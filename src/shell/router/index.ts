export * from './constants';
export { getActiveRouteName } from './getActiveRouteName';
export type * from './routeParams';
export { navigationRef } from './navigationRef';
export { $router } from './router';
export { UIManager } from '@/ui/popover/UIManager';
export { useBackStep } from './useBackStep';
export { useClosePage } from './useClosePage';
export { useParams } from './useParams';
