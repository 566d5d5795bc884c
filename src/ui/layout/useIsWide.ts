import { isTablet } from './deviceLayout';
import { useScreenSize } from './useScreenSize';

/** A tablet's window can be narrowed to a phone's. */
const SIDE_BY_SIDE_FROM = 600;

/** Room for things side by side. A phone held sideways has it, too, and is too low for large ones alone. */
export function useIsWide(): boolean {
  const { width, height } = useScreenSize();
  return width > height || (isTablet && width >= SIDE_BY_SIDE_FROM);
}
