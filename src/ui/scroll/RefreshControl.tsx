import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ChasingDots } from '../icons/ChasingDots';
import { COLOR } from '../theme';
import { FAR_ENOUGH, indicatorAt, pulledByWheel, type WheelPull } from './pull';
import type { RefreshControlProps } from './types';

const SIZE = 40;
const LETS_GO_AFTER_MS = 250;
const SLOP = 8;

/** The scroll view hands over itself and its style. */
interface WrapperProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const INNER = /^(margin|padding|border|background)/;

/** Only size and place: the rest of its look stays with the scroll view. */
const outline = (style: StyleProp<ViewStyle>): ViewStyle =>
  Object.fromEntries(Object.entries(StyleSheet.flatten(style) ?? {}).filter(([key]) => !INNER.test(key)));

/** For the `refreshControl` of lists and scroll views: a finger or a wheel pulls the list down from its top. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps & WrapperProps) {
  const [pull, setPull] = useState(0);
  const frame = useRef<View & HTMLElement>(null);
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const scroller = frame.current?.firstElementChild;
    if (!(scroller instanceof HTMLElement) || !enabled || refreshing) return;
    // The browser would reload the page instead.
    scroller.style.overscrollBehaviorY = 'contain';
    const isAtTop = () => scroller.scrollTop <= 0;
    const gesture = new AbortController();
    const listen = <Type extends keyof HTMLElementEventMap>(
      type: Type,
      act: (event: HTMLElementEventMap[Type]) => void,
    ) => scroller.addEventListener(type, act, { signal: gesture.signal, passive: type !== 'touchmove' });

    let start: Touch | undefined;
    let now = 0;
    const follow = (distance: number) => {
      now = indicatorAt(distance);
      setPull(now);
    };
    const letGo = () => {
      start = undefined;
      setPull(0);
      if (now >= FAR_ENOUGH) refresh.current?.();
      now = 0;
    };
    listen('touchstart', ({ touches }) => {
      start = isAtTop() && touches.length === 1 ? touches[0] : undefined;
    });
    listen('touchmove', (event) => {
      const finger = event.touches[0];
      if (!start || !finger) return;
      const distance = finger.clientY - start.clientY;
      const isPull = distance > SLOP && distance > Math.abs(finger.clientX - start.clientX);
      if (!isPull && now === 0) return;
      if (event.cancelable) event.preventDefault();
      follow(distance);
    });
    listen('touchend', letGo);
    listen('touchcancel', letGo);

    let turn: WheelPull | undefined;
    let rest: ReturnType<typeof setTimeout>;
    listen('wheel', ({ deltaY, timeStamp }) => {
      turn = pulledByWheel(turn, deltaY, timeStamp, isAtTop());
      if (turn.distance === 0 && now === 0) return;
      follow(turn.distance);
      clearTimeout(rest);
      rest = setTimeout(letGo, LETS_GO_AFTER_MS);
    });
    return () => {
      gesture.abort();
      clearTimeout(rest);
      setPull(0);
    };
  }, [enabled, refreshing]);

  const offset = refreshing ? FAR_ENOUGH : pull;
  const place = { transform: [{ translateY: offset + progressViewOffset - SIZE }], opacity: offset > 0 ? 1 : 0 };
  return (
    <View ref={frame as never} style={[outline(style), styles.frame]}>
      {children}
      <View
        style={[styles.indicator, pull === 0 && styles.settling, place]}
        role="status"
        aria-hidden={!refreshing}
        aria-busy={refreshing}
      >
        {offset > 0 && <ChasingDots size={20} color={COLOR.primary[500]} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  settling: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
});
