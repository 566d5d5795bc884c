export { layers } from './layer';
export { Overlay } from './Overlay';
export { Portal, PortalHost } from './Portal';
export { useBackKey } from './useBackKey';
