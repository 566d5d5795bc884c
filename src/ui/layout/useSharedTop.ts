import { isTablet } from './deviceLayout';
import { useScreenSize } from './useScreenSize';

/**
 * What a tablet leaves free above each of several pages that follow each other: so much that the highest of them stands
 * in the middle. Were each in the middle by itself, what they have in common would jump. Phones have no room for that.
 */
export function useSharedTop(highest: number): number {
  const { height } = useScreenSize();
  return isTablet ? Math.max(0, (height - highest) / 2) : 0;
}
