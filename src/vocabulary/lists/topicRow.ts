import type { ViewStyle } from 'react-native';

import { CARD } from '../words/cardShape';

/** A topic's row, also one that is on its way. */
export const TOPIC_ROW: ViewStyle = { ...CARD, alignItems: 'center', minHeight: 60, paddingVertical: 12 };
