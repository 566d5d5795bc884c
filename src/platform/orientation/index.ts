import type { Orientation, OrientationKind } from './types';

export type { Orientation, OrientationKind };

const KINDS: Record<OrientationType, OrientationKind> = {
  'portrait-primary': 'PORTRAIT',
  'portrait-secondary': 'PORTRAIT-UPSIDEDOWN',
  'landscape-primary': 'LANDSCAPE-LEFT',
  'landscape-secondary': 'LANDSCAPE-RIGHT',
};

export const orientation: Orientation = {
  /** How a browser's window stands is its owner's business. */
  lock: () => undefined,

  listen(listener) {
    const report = () => listener(KINDS[screen.orientation.type]);
    screen.orientation?.addEventListener('change', report);
    return () => screen.orientation?.removeEventListener('change', report);
  },
};
