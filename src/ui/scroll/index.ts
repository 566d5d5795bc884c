export { longList } from './longList';
export { RefreshControl } from './RefreshControl';
export { useScrollEnd } from './useScrollEnd';
