import { Dimensions } from 'react-native';

import { device } from '@/platform/device';

/** A foldable phone is no tablet, whatever it reports. */
export const isTabletMini = device.name.toLowerCase().includes('fold');
export const isTablet = device.reportsTablet && !isTabletMini;

export type DeviceLayout = 'tablet' | 'mix' | 'phone';

export const DEVICE_LAYOUT_TYPE: DeviceLayout = isTablet ? 'tablet' : isTabletMini ? 'mix' : 'phone';

/** Columns of a grid. */
export const NUM_OF_COLS = { tablet: 3, mix: 2, phone: 1 }[DEVICE_LAYOUT_TYPE];

export const BOTTOMSHEET_MARGIN_HORIZONTAL = isTablet ? Dimensions.get('screen').width / 4 : 0;
