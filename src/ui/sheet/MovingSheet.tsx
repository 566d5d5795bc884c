import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { type KeyboardScrollViewProps, SheetScroller } from '../keyboard/contexts';
import { KeyboardScrollView } from '../keyboard/KeyboardScrollView';
import { prefersStillness } from '../motion/prefersStillness';
import { MOVES_FOR_MS } from '../motion/types';
import { usePresence } from '../motion/usePresence';
import { useEntrance } from '../overlay/useEntrance';
import { restAt } from './restAt';
import { sheetStyles, useSheetWidth } from './sheetStyles';
import type { MovingSheetProps } from './types';
import { usePull } from './usePull';

/** The browser would reload the page where a pull is for the sheet. */
const Scroller = ({ style, ...view }: KeyboardScrollViewProps) => (
  <ScrollView {...view} style={[styles.scroller, style]} />
);

/** The browser moves it by itself; only a pull goes through here. */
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
  const time = prefersStillness() ? 0 : MOVES_FOR_MS;
  const { isIn } = usePresence(isShown, time, onGone);
  const [stop, setStop] = useState(opensAt);
  const width = useSheetWidth();
  const sheet = useRef<HTMLElement>(null);
  const handle = useRef<HTMLElement>(null);

  const bottom = lift + gap;
  const highest = heights?.at(-1) ?? 0;
  const rests = heights?.map((height) => highest - height) ?? [0];
  const rest = rests[stop] ?? 0;
  const letGo = (way: number, speed: number) => {
    const place = restAt(way, speed, [...rests, sheet.current?.offsetHeight ?? highest]);
    // On its way out it goes on from where it was let go.
    if (place === rests.length) return onClose();
    setStop(place);
    pull.reset();
  };
  const pull = usePull(sheet, handle, { pulledBy, rest, onLetGo: letGo });
  useEffect(() => {
    if (isShown) pull.reset();
    // Opened again on its way out.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isShown]);

  // A modal one is entered by its portal.
  useEntrance(sheet, isShown && !isModal);

  const transition = {
    transitionProperty: pull.isHeld ? 'none' : 'transform, height, max-height, padding',
    transitionDuration: `${time}ms`,
    transitionTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  } as ViewStyle;
  const transform = `translateY(${isIn ? `${rest + pull.way}px` : `calc(100% + ${bottom}px)`})`;
  return (
    <View style={[styles.place, transition, { paddingBottom: bottom }]} pointerEvents="box-none">
      <View
        ref={sheet as never}
        role="dialog"
        aria-modal={isModal}
        aria-label={label}
        style={[
          width,
          sheetStyles.sheet,
          gap > 0 && sheetStyles.floating,
          heights ? { height: highest } : { maxHeight: room },
          transition,
          { transform },
        ]}
      >
        {hasHandle && (
          <View ref={handle as never} style={[sheetStyles.grip, styles.grip]}>
            <View style={sheetStyles.handle} />
          </View>
        )}
        <SheetScroller value={Scroller}>
          {heights ? children : <KeyboardScrollView style={styles.content}>{children}</KeyboardScrollView>}
        </SheetScroller>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    // Nothing may scroll it: not even a field below its edge that takes the focus.
    overflow: 'clip',
  } as unknown as ViewStyle,
  grip: { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as unknown as ViewStyle,
  content: { flexGrow: 0 },
  scroller: { overscrollBehavior: 'none' } as ViewStyle,
});
