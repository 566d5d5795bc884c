import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { isRTL } from '@/i18n';

import { outOfReach } from '../motion/outOfReach';
import { prefersStillness } from '../motion/prefersStillness';
import { MOVES_FOR_MS } from '../motion/types';
import { usePresence } from '../motion/usePresence';
import { useEntrance } from '../overlay/useEntrance';
import { sheetStyles } from '../sheet/sheetStyles';
import { usePull } from '../sheet/usePull';
import { DrawerFrame } from './DrawerFrame';
import { leaves } from './leaves';
import type { MovingDrawerProps } from './types';

/** The browser moves it by itself; only a pull goes through here. */
export function MovingDrawer({ isShown, side, width, height, lift, label, onClose, children }: MovingDrawerProps) {
  const time = prefersStillness() ? 0 : MOVES_FOR_MS;
  const { isPresent, isIn } = usePresence(isShown, time);
  const drawer = useRef<HTMLElement>(null);
  const handle = useRef<HTMLElement>(null);
  const isAtSide = side === 'end';

  const letGo = (way: number, speed: number) => {
    // On its way out it goes on from where it was let go.
    if (leaves(way, speed, isAtSide ? width : height)) onClose();
    else pull.reset();
  };
  const pull = usePull(drawer, handle, {
    pulledBy: isAtSide ? 'content' : 'handle',
    towards: side,
    rest: 0,
    onLetGo: letGo,
  });
  useEffect(() => {
    if (isShown) pull.reset();
    // Opened again on its way out.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isShown]);
  useEntrance(drawer, isShown, label);

  const way = isIn ? `${Math.max(0, pull.way)}px` : '100%';
  const look = {
    ...(isAtSide ? { width, height } : { width: '100%', height, marginBottom: lift }),
    transform: isAtSide ? `translate(${isRTL ? '-' : ''}${way}, 0px)` : `translate(0px, ${way})`,
    transitionProperty: pull.isHeld ? 'none' : 'transform, height, margin-bottom',
    transitionDuration: `${time}ms`,
    transitionTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    // What it holds keeps its place, also where it had been scrolled to.
    visibility: isPresent ? undefined : 'hidden',
  } as unknown as ViewStyle;
  return (
    <View
      ref={drawer as never}
      role="dialog"
      aria-label={label}
      {...outOfReach(!isShown)}
      pointerEvents="box-none"
      style={[isAtSide && styles.row, look]}
    >
      <DrawerFrame
        side={side}
        onClose={onClose}
        handle={
          <View ref={handle as never} style={[sheetStyles.grip, styles.grip]}>
            <View style={sheetStyles.handle} />
          </View>
        }
      >
        {children}
      </DrawerFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  grip: { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as unknown as ViewStyle,
});
