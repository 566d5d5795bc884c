import { useContext } from 'react';
import { type HostInstance, ScrollView, type ViewStyle } from 'react-native';

import { type KeyboardScrollViewProps, NEXT_CONTROL, SheetScroller } from './contexts';
import { FieldInView } from './FieldInView';

const findField = () => document.activeElement as unknown as HostInstance | null;

/** For forms, in a page or in a sheet: when the keyboard takes some of its height, the field in use stays in view. */
export const KeyboardScrollView = ({ style, ...view }: KeyboardScrollViewProps) => (
  <FieldInView
    {...view}
    Scroller={useContext(SheetScroller) ?? ScrollView}
    findField={findField}
    style={[frame, style]}
  />
);

/** For a field that takes the focus while the keyboard is open already. */
const frame = { scrollPaddingBottom: `min(${NEXT_CONTROL}px, 25%)` } as ViewStyle;
