import type { ViewStyle } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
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

/** What a card has of the page. A tablet's has no picture: higher, a word would be lost in it. */
export const CARD_ROOM: ViewStyle = { flex: 1, maxHeight: isTablet ? 360 : undefined };
