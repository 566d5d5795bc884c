import { device } from '@/platform/device';

/** The device's writing direction; the start-up applies it to the layout before the first screen is drawn. */
export const isRTL = device.isRTL;
