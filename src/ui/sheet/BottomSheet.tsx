import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardIsAway } from '../keyboard/contexts';
import { isTablet } from '../layout/deviceLayout';
import { Portal, useBackKey } from '../overlay';
import { BAR, titles, useStrip } from '../overlay/titles';
import { Veil } from '../overlay/Veil';
import { useVeil } from '../overlay/Veiled';
import { heightsIn, roomIn } from './heights';
import { MovingSheet } from './MovingSheet';
import { SheetIsOpen } from './SheetIsOpen';
import { GRIP } from './sheetStyles';
import type { BottomSheetProps } from './types';
import { useArea } from './useArea';
import { useOpening } from './useOpening';

/** A sheet that its owner keeps mounted and opens by its ref. A press beside it, the back key or a pull closes it. */
export function BottomSheet({ ref, onDismiss, keepsContent, ...sheet }: BottomSheetProps) {
  const { isPresent, ...opening } = useOpening(ref, { onDismiss, keepsContent });
  if (!isPresent) return null;
  const isModal = !sheet.isInPlace && sheet.dim !== 0;
  const open = <OpenSheet {...sheet} {...opening} isModal={isModal} />;
  return sheet.isInPlace ? open : <Portal isModal={isModal && opening.isShown}>{open}</Portal>;
}

interface OpenSheetProps extends Omit<BottomSheetProps, 'ref' | 'onDismiss' | 'keepsContent'> {
  isShown: boolean;
  isBehind: boolean;
  isModal: boolean;
  close: () => void;
  onGone: () => void;
}

const GAP = 16;

function OpenSheet({
  isShown,
  isBehind,
  isModal,
  close,
  onGone,
  height,
  opensAt = 0,
  fillsAboveKeyboard,
  isInPlace = false,
  isDetached = height === undefined && !isInPlace,
  dim = 0.4,
  pulledBy = 'content',
  hasHandle = true,
  label,
  children,
}: OpenSheetProps) {
  const insets = useSafeAreaInsets();
  const { area, bottom, below, view } = useArea(isInPlace);
  // On its way out it grows no more, though the keyboard goes too.
  const stood = useRef(area);
  if (isShown) stood.current = area;
  useBackKey(close, isShown);
  useVeil(isShown && isInPlace && dim > 0);

  const isFloating = isDetached && isTablet;
  const margin = area.covered > 0 ? 0 : Math.max(0, insets.bottom - below);
  const gap = isFloating ? margin + GAP : 0;
  const free = { ...stood.current, height: stood.current.height - gap };
  const heights = height === undefined ? undefined : heightsIn(free, [height].flat(), fillsAboveKeyboard);
  const room = roomIn(free);
  const grip = hasHandle ? GRIP : 0;
  const foot = isFloating ? 0 : margin;

  const [content, setContent] = useState(0);
  const stands = heights?.at(-1) ?? Math.min(room, grip + content + foot);
  // A sheet that fills the screen has its title below the status bar.
  const title = Math.max(bottom - area.covered - gap - stands, insets.top) + grip;
  useStrip(titles, isShown, title, BAR);
  return (
    <View
      {...view}
      style={[StyleSheet.absoluteFill, isBehind && styles.behind]}
      pointerEvents={isShown ? 'box-none' : 'none'}
    >
      {dim > 0 && <Veil isShown={isShown} dim={dim} onPress={close} />}
      <MovingSheet
        isShown={isShown}
        isModal={isModal}
        heights={heights}
        opensAt={opensAt}
        room={room}
        lift={area.covered}
        gap={gap}
        pulledBy={pulledBy}
        hasHandle={hasHandle}
        label={label}
        onClose={close}
        onGone={onGone}
      >
        <KeyboardIsAway value>
          <SheetIsOpen value={isShown}>
            {heights ? (
              children
            ) : (
              <View onLayout={({ nativeEvent }) => setContent(nativeEvent.layout.height)}>{children}</View>
            )}
          </SheetIsOpen>
          {foot > 0 && <View style={{ height: foot }} />}
        </KeyboardIsAway>
      </MovingSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Browsers would find what stands in it. It keeps its size, and with it the place to which it was scrolled. */
  behind: { visibility: 'hidden' } as ViewStyle,
});
