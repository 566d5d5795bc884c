import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { gradually } from './gradually';
import { MovingView } from './MovingView';
import { outOfReach } from './outOfReach';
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
  const fold = [gradually(`height ${MOVES_FOR_MS}ms`, hasMoved), { height: isOpen ? height : 0 }];
  return (
    <MovingView style={[styles.frame, fold]} {...outOfReach(!isOpen)}>
      <View
        style={!isUnmeasured && styles.content}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {wasOpen && children}
      </View>
    </MovingView>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  /** As high as it wants to be, however far it is folded. */
  content: { position: 'absolute', top: 0, start: 0, end: 0 },
});
