import { isTablet } from './deviceLayout';
import { useScreenSize } from './useScreenSize';

/** Room for things side by side. A phone held sideways has it, too, and is too low for large ones alone. */
export function useIsWide(): boolean {
  const { width, height } = useScreenSize();
  return isTablet || width > height;
}
