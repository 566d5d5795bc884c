import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { VIDEO } from './mediaShape';

/**
 * Teachers side by side: in a low and wide window so many that each face can be seen whole. `share` is what a picture may
 * have of the window's height. `fewest` are for the device's whole width.
 */
export function useTeacherColumns(fewest = isTablet ? 3 : 1, share = 0.5): number {
  const { width, height } = useScreenSize();
  const widest = height * share * VIDEO + 2 * SPACE.gridCell;
  const isNarrowed = !useIsWide() && isTablet;
  return Math.max(isNarrowed ? 1 : fewest, Math.ceil((width - 2 * SPACE.gridEdge) / widest));
}
