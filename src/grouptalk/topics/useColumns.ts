import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';

/** How many cards fit side by side into a sheet, if each is to be so wide. */
export function useColumns(cardWidth: number): number {
  const { width } = useScreenSize();
  const isWide = useIsWide();
  const sheet = Math.min(720, isTablet && isWide ? 0.6 * width : width);
  return Math.max(1, Math.floor(sheet / cardWidth));
}
