import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { VIDEO } from './mediaShape';

/**
 * Teachers side by side: in a low and wide window so many that each face can be seen whole. `share` is what a picture may
 * have of the window's height.
 */
export function useTeacherColumns(fewest = isTablet ? 3 : 1, share = 0.5): number {
  const { width, height } = useScreenSize();
  const widest = height * share * VIDEO + 2 * SPACE.gridCell;
  return Math.max(fewest, Math.ceil((width - 2 * SPACE.gridEdge) / widest));
}
