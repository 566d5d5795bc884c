import { isFirstOpen } from '@/platform/storage';

/** True during the app's first run on the device. Read before the start notes the time of the first opening. */
export const isFirstRun = isFirstOpen();
