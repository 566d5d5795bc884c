import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { KeyboardIsAway } from '../keyboard/contexts';
import { KeyboardRoom } from '../keyboard/KeyboardRoom';
import { Motion } from '../motion';
import { MOVES_FOR_MS, type MotionProps } from '../motion/types';
import { usePresence } from '../motion/usePresence';
import { BackSteps, StepsAround } from './backSteps';
import { Portal } from './Portal';
import { useBackKey } from './useBackKey';
import { useIsInFront } from './useIsInFront';
import { Veil } from './Veil';

export interface OverlayProps {
  isShown: boolean;
  /** A press beside the content or on the back key. Without it only the content offers a way out. */
  onClose?: () => void;
  /** Where the content stands. */
  position?: 'top' | 'center' | 'bottom';
  from?: MotionProps['from'];
  dim?: number;
  /** The keyboard may lie over the content instead of pushing it up. */
  disableAutoKeyboard?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  onGone?: () => void;
  children: ReactNode;
}

const PLACES = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/** The base of every dialog and sheet: a veil over the app and content that moves in and out above it. */
export function Overlay({
  isShown: isWanted,
  onClose,
  position = 'center',
  from = position === 'center' ? 'zoom' : position,
  dim = 0.4,
  disableAutoKeyboard = false,
  label,
  style,
  onGone,
  children,
}: OverlayProps) {
  // A call can lead into a lesson from under an open dialog.
  const isShown = useIsInFront() && isWanted;
  const { isPresent } = usePresence(isShown, MOVES_FOR_MS, onGone);
  // What lies under a modal view can't be left either, even if that view has no way out beside its content.
  const [steps] = useState(() => new BackSteps());
  useBackKey(() => onClose?.(), isShown, steps);
  if (!isPresent) return null;

  return (
    <Portal isModal={isShown}>
      <View style={styles.layer} pointerEvents={isShown ? 'auto' : 'none'}>
        {(dim > 0 || onClose) && <Veil isShown={isShown} dim={dim} onPress={onClose} />}
        <KeyboardIsAway value={disableAutoKeyboard}>
          <KeyboardRoom style={[styles.fill, { justifyContent: PLACES[position] }]} pointerEvents="box-none">
            <Motion
              isShown={isShown}
              from={from}
              style={style}
              role="dialog"
              aria-modal
              aria-label={label}
              onAccessibilityEscape={onClose}
            >
              <StepsAround value={steps}>{children}</StepsAround>
            </Motion>
          </KeyboardRoom>
        </KeyboardIsAway>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center' },
});
