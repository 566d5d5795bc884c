import { StyleSheet, View } from 'react-native';

import { usePresence } from '../motion/usePresence';
import { Portal, useBackKey } from '../overlay';
import { Veil } from '../overlay/Veil';
import { AnchoredBox, type AnchoredBoxProps, FADES_FOR_MS } from './AnchoredBox';
import type { PopoverState } from './usePopover';
import { useShown } from './useShown';

export interface PopoverProps extends PopoverState, Omit<AnchoredBoxProps, 'isShown' | 'role' | 'id'> {
  dim?: number;
}

/** Choices at the view that they belong to. A press beside it, the back key and any navigation close it. */
export function Popover(popover: PopoverProps) {
  const { isPresent } = usePresence(popover.isOpen, FADES_FOR_MS);
  return isPresent && <OpenPopover {...popover} />;
}

function OpenPopover({ dim = 0, ...popover }: PopoverProps) {
  const { close } = popover;
  const isShown = useShown(popover);
  useBackKey(close, isShown);
  return (
    <Portal isModal={isShown}>
      <View style={StyleSheet.absoluteFill} pointerEvents={isShown ? 'auto' : 'none'}>
        <Veil isShown={isShown} dim={dim} duration={FADES_FOR_MS} onPress={close} />
        <AnchoredBox {...popover} isShown={isShown} />
      </View>
    </Portal>
  );
}
