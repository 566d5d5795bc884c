import type { ViewStyle } from 'react-native';

import { column } from '@/ui/layout/column';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

/** A word's card, also one that is on its way. */
export const CARD: ViewStyle = {
  ...column,
  flexDirection: 'row',
  gap: 16,
  marginBottom: 12,
  padding: 16,
  borderWidth: 1,
  borderColor: COLOR.gray[200],
  borderRadius: 16,
  backgroundColor: COLOR.white,
};

export const PICTURE = isTablet ? 136 : 94;
