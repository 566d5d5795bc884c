export { Overlay } from './Overlay';
export { Portal } from './Portal';
export { useBackKey } from './useBackKey';
export { useFocusKept } from './useFocusKept';
