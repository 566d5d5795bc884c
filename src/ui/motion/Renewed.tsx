import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Motion } from './Motion';
import { useHasChanged } from './useHasChanged';

interface RenewedProps {
  /** What is shown. Another one comes with a small movement, so that the change is seen. */
  value: string | number | undefined;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A total or a status that can change while the learner looks on. What stood there from the start doesn't move. */
export function Renewed({ value, style, children }: RenewedProps) {
  if (!useHasChanged(value)) return <View style={style}>{children}</View>;
  return (
    <Motion key={value} isShown from="zoom" style={style}>
      {children}
    </Motion>
  );
}
