import type { ViewStyle } from 'react-native';

import { COLOR } from '@/ui/theme';

/** A flip card, also one that is on its way. */
export const CARD_FRAME: ViewStyle = {
  flex: 1,
  borderWidth: 2,
  borderColor: COLOR.gray[200],
  borderRadius: 24,
  backgroundColor: COLOR.white,
  overflow: 'hidden',
};
