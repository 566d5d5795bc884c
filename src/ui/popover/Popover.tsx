import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fromLeft } from '../layout/fromLeft';
import { Motion } from '../motion';
import { usePresence } from '../motion/usePresence';
import { Portal, useBackKey } from '../overlay';
import { useIsInFront } from '../overlay/useIsInFront';
import { Veil } from '../overlay/Veil';
import { COLOR } from '../theme';
import { type Box, placeBeside, type Side } from './placeBeside';
import type { PopoverState } from './usePopover';
import { useRegistration } from './useRegistration';

export interface PopoverProps extends PopoverState {
  /** The side that it prefers. */
  placement?: Side;
  /** Distance from the anchor. A negative one lays it over the anchor's edge. */
  offset?: number;
  hasArrow?: boolean;
  dim?: number;
  role?: 'dialog' | 'tooltip';
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const DURATION = 150;

/** A box that stands at a view. A press beside it, the back key and any navigation close it. */
export function Popover(popover: PopoverProps) {
  const { isPresent } = usePresence(popover.isOpen, DURATION);
  return isPresent && <OpenPopover {...popover} />;
}

function OpenPopover({
  anchor,
  isOpen,
  close,
  placement,
  offset,
  hasArrow = false,
  dim = 0,
  role = 'dialog',
  label,
  style,
  children,
}: PopoverProps) {
  const isInFront = useIsInFront();
  const isShown = isOpen && isInFront;
  useRegistration(isOpen, close);
  const window = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const [from, setFrom] = useState<Box>();
  const [size, setSize] = useState({ width: 0, height: 0 });
  useBackKey(close, isShown);

  useEffect(() => {
    if (isOpen && !isInFront) close();
  }, [isOpen, isInFront, close]);
  useEffect(() => {
    if (isShown) anchor.current?.measureInWindow((x, y, width, height) => setFrom({ x, y, width, height }));
  }, [anchor, isShown, window.width, window.height]);

  const area = { x: left, y: top, width: window.width - left - right, height: window.height - top - bottom };
  const place = from && size.width > 0 ? placeBeside(from, size, area, placement, offset) : undefined;
  const { backgroundColor = COLOR.white } = StyleSheet.flatten(style) ?? {};
  // Not "left" and "top": the box would be squeezed against the screen's edge while it is measured.
  const transform = place && [{ translateX: place.left }, { translateY: place.top }];
  return (
    <Portal isModal={isShown}>
      <View style={StyleSheet.absoluteFill} pointerEvents={isShown ? 'auto' : 'none'}>
        <Veil isShown={isShown} dim={dim} duration={DURATION} onPress={close} />
        <View
          onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
          style={[
            styles.place,
            { maxWidth: area.width - 16, maxHeight: area.height - 16, transform },
            !place && styles.hidden,
          ]}
        >
          <Motion
            isShown={isShown}
            from="zoom"
            duration={DURATION}
            role={role as 'dialog'}
            aria-label={label}
            onAccessibilityEscape={close}
            style={[styles.box, style, { backgroundColor }]}
          >
            {children}
            {hasArrow && place && (
              <View
                style={[
                  styles.arrow,
                  fromLeft(place.arrow - 7),
                  { backgroundColor },
                  place.side === 'top' ? styles.below : styles.above,
                ]}
              />
            )}
          </Motion>
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', ...fromLeft(0), top: 0 },
  hidden: { opacity: 0 },
  box: {
    flexShrink: 1,
    maxWidth: '100%',
    borderRadius: 16,
    padding: 12,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.25)',
  },
  arrow: {
    position: 'absolute',
    width: 14,
    height: 14,
    transform: [{ rotate: '45deg' }],
  },
  above: { top: -6 },
  below: { bottom: -6 },
});
