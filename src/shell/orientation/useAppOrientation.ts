import { useEffect } from 'react';

import { useStateOf } from '@/core/State';
import { orientation } from '@/platform/orientation';
import { DEVICE_LAYOUT_TYPE } from '@/ui/layout/deviceLayout';

import { AppOrientation } from './AppOrientation';

const app = new AppOrientation(orientation, DEVICE_LAYOUT_TYPE);

export function useAppOrientation() {
  const kind = useStateOf(app.kind);
  return {
    orientation: kind,
    isLandscape: kind === 'LANDSCAPE-LEFT' || kind === 'LANDSCAPE-RIGHT',
    /** The left edge is the device's lower end, without a cut-out. */
    isLandscapeLeft: kind === 'LANDSCAPE-RIGHT',
    onLockRoom: app.onLockRoom,
    onUnlockRoom: app.onUnlockRoom,
  };
}

/** Holds the orientation while the app stands. */
export const useAppOrientationHost = (): void => useEffect(() => app.start(), []);
