import type { ViewStyle } from 'react-native';

import { column } from '@/ui/layout/column';
import { WORD_CARD } from '@/ui/words';

/** A card in a list of the word book. */
export const CARD: ViewStyle = { ...column, ...WORD_CARD, marginBottom: 12 };
