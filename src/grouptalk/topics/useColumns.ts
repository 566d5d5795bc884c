import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

/** How many cards stand side by side in a sheet, if each needs so much room. */
export function useColumns(room: number): number {
  const { width } = useScreenSize();
  const sheet = Math.min(720, isTablet ? 0.6 * width : width);
  return Math.max(1, Math.floor(sheet / room));
}
