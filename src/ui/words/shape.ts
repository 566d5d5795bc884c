import type { ViewStyle } from 'react-native';

import { isTablet } from '../layout/deviceLayout';
import { SPACE } from '../layout/space';
import { COLOR } from '../theme';

/** The card of a word, also of one that is on its way. */
export const WORD_CARD: ViewStyle = {
  flexDirection: 'row',
  gap: 16,
  padding: SPACE.card,
  borderWidth: 1,
  borderColor: COLOR.gray[200],
  borderRadius: 16,
  backgroundColor: COLOR.white,
};

export const WORD_PICTURE = isTablet ? 136 : 94;
