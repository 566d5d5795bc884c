import Sheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ComponentType, useEffect, useId, useRef, useState } from 'react';
import { Keyboard, LogBox, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { type KeyboardScrollViewProps, MayScroll, SheetScroller } from '../keyboard/contexts';
import { KeyboardScrollView } from '../keyboard/KeyboardScrollView';
import { prefersStillness } from '../motion/prefersStillness';
import { MOVES_FOR_MS } from '../motion/types';
import { sheetStyles, useSheetWidth } from './sheetStyles';
import { SheetTitle } from './SheetTitle';
import type { MovingSheetProps } from './types';

// The library tells Reanimated more than it wants to know. In development the warning would lie over the lesson's buttons.
LogBox.ignoreLogs(['[Reanimated] Dependencies should only be used on the web']);

const Scroller = BottomSheetScrollView as ComponentType<KeyboardScrollViewProps>;

const Handle = () => (
  <View style={sheetStyles.grip}>
    <View style={sheetStyles.handle} />
  </View>
);

/** The library finds the height that it stands at by its value: no two may be the same. */
const apart = (heights: readonly number[]): number[] =>
  heights.map((height, index) => height - (heights.length - 1 - index));

export function MovingSheet({
  isShown,
  heights,
  opensAt,
  room,
  lift,
  gap,
  pulledBy,
  hasHandle,
  isModal,
  label,
  onClose,
  onGone,
  children,
}: MovingSheetProps) {
  const sheet = useRef<Sheet>(null);
  const title = useId();
  const width = useSheetWidth();
  const [hasRisen, setRisen] = useState(false);
  const time = prefersStillness() ? 0 : MOVES_FOR_MS;
  /** Sent off by its owner, it may be called back before it has gone. */
  const isSentOff = useRef(false);
  useEffect(() => {
    if (isShown) return sheet.current?.snapToIndex(opensAt);
    isSentOff.current = true;
    Keyboard.dismiss();
    sheet.current?.close();
  }, [isShown, opensAt]);

  /** A movement reports to the handlers that it began with. */
  const isWanted = useRef(isShown);
  useEffect(() => {
    isWanted.current = isShown;
  });
  const follow = (_from: number, to: number) => {
    // Its owner may want it again: another page covers it.
    if (to === -1) return isWanted.current ? onClose() : undefined;
    // It was closed before it had been laid out.
    if (!isWanted.current) sheet.current?.close();
  };
  const end = () => {
    const isCalledBack = isWanted.current && isSentOff.current;
    isSentOff.current = false;
    if (isCalledBack) return sheet.current?.snapToIndex(opensAt);
    // Pulled down while it still rose, it has announced nothing.
    if (isWanted.current) onClose();
    onGone();
  };

  const rise = { transform: [{ translateY: -lift }], transitionDuration: time };
  return (
    <Animated.View style={[styles.place, rise]} pointerEvents="box-none">
      <View style={[styles.column, width]} pointerEvents="box-none">
        <Sheet
          ref={sheet}
          index={opensAt}
          snapPoints={heights && apart(heights)}
          enableDynamicSizing={!heights}
          maxDynamicContentSize={room}
          detached={gap > 0}
          bottomInset={gap}
          enablePanDownToClose={pulledBy !== 'nothing'}
          enableHandlePanningGesture={pulledBy !== 'nothing'}
          enableContentPanningGesture={pulledBy === 'content'}
          handleComponent={hasHandle ? Handle : null}
          backgroundComponent={null}
          style={[sheetStyles.sheet, gap > 0 && sheetStyles.floating]}
          accessible={false}
          onAnimate={follow}
          onChange={(stop) => setRisen(stop >= 0)}
          onClose={end}
        >
          <View
            role="dialog"
            aria-modal={isModal}
            aria-label={label}
            aria-labelledby={label === undefined ? title : undefined}
            onAccessibilityEscape={onClose}
            style={styles.content}
          >
            <SheetScroller value={Scroller}>
              <MayScroll value={hasRisen}>
                <SheetTitle value={title}>
                  {heights ? children : <KeyboardScrollView>{children}</KeyboardScrollView>}
                </SheetTitle>
              </MayScroll>
            </SheetScroller>
          </View>
        </Sheet>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', transitionProperty: 'transform' } as ViewStyle,
  column: { flex: 1 },
  content: { flex: 1 },
});
