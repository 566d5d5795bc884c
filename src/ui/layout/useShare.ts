import type { DimensionValue } from 'react-native';

import { isTablet } from './deviceLayout';
import { useIsWide } from './useIsWide';

/** How wide a column is on a tablet. On a phone it takes `all`, and so in a window that is narrowed to a phone's. */
export function useShare(share: DimensionValue, all: DimensionValue = '100%'): DimensionValue {
  const isWide = useIsWide();
  return isTablet && isWide ? share : all;
}
