import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { outOfReach } from './outOfReach';
import { prefersStillness } from './prefersStillness';
import { TransitionView } from './TransitionView';
import { MOVES_FOR_MS } from './types';
import { useHasChanged } from './useHasChanged';

interface CollapseProps {
  isOpen: boolean;
  children: ReactNode;
}

/** A part of a page that folds away. */
export function Collapse({ isOpen, children }: CollapseProps) {
  const [height, setHeight] = useState<number>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  // What stands open from the start doesn't unfold first.
  const hasMoved = useHasChanged(isOpen);
  // It has its height from the first moment on, not only once that is measured.
  const isUnmeasured = isOpen && height === undefined;
  const fold = {
    height: isOpen ? height : 0,
    transitionProperty: 'height',
    transitionDuration: prefersStillness() || !hasMoved ? '0ms' : `${MOVES_FOR_MS}ms`,
  } as ViewStyle;
  return (
    <TransitionView style={[styles.frame, fold]} {...outOfReach(!isOpen)}>
      <View
        style={!isUnmeasured && styles.content}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {wasOpen && children}
      </View>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  /** As high as it wants to be, however far it is folded. */
  content: { position: 'absolute', top: 0, start: 0, end: 0 },
});
