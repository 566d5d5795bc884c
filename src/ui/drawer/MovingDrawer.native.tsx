import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGestureActiveEvent, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isRTL } from '@/i18n';

import { outOfReach } from '../motion/outOfReach';
import { prefersStillness } from '../motion/prefersStillness';
import { MOVES_FOR_MS } from '../motion/types';
import { sheetStyles } from '../sheet/sheetStyles';
import { DrawerFrame } from './DrawerFrame';
import { leaves } from './leaves';
import type { MovingDrawerProps } from './types';

/** In points: what scrolls up and down in it goes first. */
const SLOP = 40;
/** Nor is its shadow to be seen when it has gone. */
const SHADOW = 24;

export function MovingDrawer({ isShown, side, width, height, lift, label, onClose, children }: MovingDrawerProps) {
  const time = prefersStillness() ? 0 : MOVES_FOR_MS;
  const isAtSide = side === 'end';
  const length = (isAtSide ? width : height) + SHADOW;
  const sign = isRTL ? -1 : 1;
  /** 0 in its place, 1 when it is gone: a phone that is turned changes nothing of it. */
  const out = useSharedValue(1);
  const wasShown = useRef(false);
  useEffect(() => {
    if (wasShown.current && !isShown) Keyboard.dismiss();
    wasShown.current = isShown;
    out.set(withTiming(isShown ? 0 : 1, { duration: time }));
  }, [isShown, out, time]);

  const follow = ({ translationX, translationY }: PanGestureActiveEvent) => {
    'worklet';
    out.set(Math.max(0, (isAtSide ? sign * translationX : translationY) / length));
  };
  const letGo = ({ velocityX, velocityY }: PanGestureActiveEvent) => {
    'worklet';
    const speed = (isAtSide ? sign * velocityX : velocityY) / 1000;
    if (leaves(out.get() * length, speed, length)) scheduleOnRN(onClose);
    else out.set(withTiming(0, { duration: time }));
  };
  const byContent = usePanGesture({
    enabled: isAtSide,
    activeOffsetX: [-SLOP, SLOP],
    onUpdate: follow,
    onDeactivate: letGo,
  });
  const byHandle = usePanGesture({ enabled: !isAtSide, onUpdate: follow, onDeactivate: letGo });

  const place = useAnimatedStyle(() => ({
    transform: isAtSide
      ? [{ translateX: sign * out.get() * length }, { translateY: 0 }]
      : [{ translateX: 0 }, { translateY: out.get() * (length + lift) }],
  }));
  const box = isAtSide ? { width, height } : { width: '100%' as const, height, marginBottom: lift };
  return (
    <GestureDetector gesture={byContent}>
      <Animated.View
        role="dialog"
        aria-label={label}
        {...outOfReach(!isShown)}
        onAccessibilityEscape={onClose}
        pointerEvents={isShown ? 'box-none' : 'none'}
        style={[isAtSide && styles.row, box, place]}
      >
        <DrawerFrame
          side={side}
          onClose={onClose}
          handle={
            <GestureDetector gesture={byHandle}>
              <View style={sheetStyles.grip}>
                <View style={sheetStyles.handle} />
              </View>
            </GestureDetector>
          }
        >
          {children}
        </DrawerFrame>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
