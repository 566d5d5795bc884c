import type { ViewStyle } from 'react-native';

import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** A card of notes, also one that is on its way. */
export const NOTE_CARD: ViewStyle = {
  ...column,
  // Above, so that whoever is led to a card sees its edge.
  marginTop: 12,
  paddingHorizontal: SPACE.card,
  borderWidth: 1,
  borderColor: COLOR.gray[200],
  borderRadius: 16,
  backgroundColor: COLOR.white,
};
