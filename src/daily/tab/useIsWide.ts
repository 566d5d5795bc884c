import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

/** Large cards stand side by side: one alone would be higher than a phone that is held sideways. */
export function useIsWide(): boolean {
  const { width, height } = useScreenSize();
  return isTablet || width > height;
}
