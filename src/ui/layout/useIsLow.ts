import { useScreenSize } from './useScreenSize';

/** A phone held sideways, or one at 200 % zoom. No phone held upright is as low. */
export const useIsLow = (): boolean => useScreenSize().height < 480;
