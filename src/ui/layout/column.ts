import type { ViewStyle } from 'react-native';

import { SPACE } from './space';

/** Rows, cards and forms begin and end at the same edges, however wide the screen is. */
export const column: ViewStyle = { width: '100%', maxWidth: 720, alignSelf: 'center' };

/** The same with the room that a page leaves at its sides. */
export const paddedColumn: ViewStyle = { ...column, maxWidth: 720 + 2 * SPACE.page, paddingHorizontal: SPACE.page };
