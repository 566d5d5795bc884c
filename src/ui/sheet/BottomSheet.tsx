import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardIsAway } from '../keyboard/contexts';
import { isTablet } from '../layout/deviceLayout';
import { Portal, useBackKey } from '../overlay';
import { Veil } from '../overlay/Veil';
import { heightsIn, roomIn } from './heights';
import { MovingSheet } from './MovingSheet';
import type { BottomSheetProps } from './types';
import { useArea } from './useArea';
import { useOpening } from './useOpening';

/** A sheet that its owner keeps mounted and opens by its ref. A press beside it, the back key or a pull closes it. */
export function BottomSheet({ ref, onDismiss, ...sheet }: BottomSheetProps) {
  const { isPresent, isNew, ...opening } = useOpening(ref, onDismiss);
  const { isShown } = opening;
  const isModal = !sheet.isInPlace && sheet.dim !== 0;
  // The tap that opens or closes a sheet often comes twice: the second one is meant for nothing that it then meets.
  const isShielded = isModal && isNew;
  const open = isPresent && <OpenSheet {...sheet} {...opening} isModal={isModal} isShielded={isShielded} />;
  if (sheet.isInPlace) return open;
  return (
    <>
      {open && <Portal isModal={isModal && isShown}>{open}</Portal>}
      {isShielded && !isShown && (
        <Portal isModal={false}>
          <View style={StyleSheet.absoluteFill} />
        </Portal>
      )}
    </>
  );
}

interface OpenSheetProps extends Omit<BottomSheetProps, 'ref' | 'onDismiss'> {
  isShown: boolean;
  isModal: boolean;
  isShielded: boolean;
  close: () => void;
  onGone: () => void;
}

const GAP = 16;

function OpenSheet({
  isShown,
  isModal,
  isShielded,
  close,
  onGone,
  height,
  opensAt = 0,
  fillsAboveKeyboard,
  isInPlace = false,
  isDetached = false,
  dim = 0.4,
  pulledBy = 'content',
  hasHandle = true,
  label,
  children,
}: OpenSheetProps) {
  const insets = useSafeAreaInsets();
  const { area, below, view } = useArea(isInPlace);
  // On its way out it grows no more, though the keyboard goes too.
  const stood = useRef(area);
  if (isShown) stood.current = area;
  useBackKey(close, isShown);

  const isFloating = isDetached && isTablet;
  const margin = area.covered > 0 ? 0 : Math.max(0, insets.bottom - below);
  return (
    <View {...view} style={StyleSheet.absoluteFill} pointerEvents={isShown ? 'box-none' : 'none'}>
      {dim > 0 && <Veil isShown={isShown} dim={dim} onPress={isShielded ? undefined : close} />}
      <MovingSheet
        isShown={isShown}
        isModal={isModal}
        isShielded={isShielded}
        heights={height === undefined ? undefined : heightsIn(stood.current, [height].flat(), fillsAboveKeyboard)}
        opensAt={opensAt}
        room={roomIn(stood.current)}
        lift={area.covered}
        gap={isFloating ? margin + GAP : 0}
        pulledBy={pulledBy}
        hasHandle={hasHandle}
        label={label}
        onClose={close}
        onGone={onGone}
      >
        <KeyboardIsAway value>
          {children}
          {!isFloating && margin > 0 && <View style={{ height: margin }} />}
        </KeyboardIsAway>
      </MovingSheet>
    </View>
  );
}
