import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fromLeft } from '../layout/fromLeft';
import { useBoxOf } from '../layout/useBoxOf';
import { Motion } from '../motion';
import { COLOR } from '../theme';
import { placeBeside, type Side } from './placeBeside';
import type { PopoverState } from './usePopover';

export interface AnchoredBoxProps extends Pick<PopoverState, 'anchor' | 'close'> {
  isShown: boolean;
  /** The side that it prefers. */
  placement?: Side;
  /** Distance from the anchor. A negative one lays it over the anchor's edge. */
  offset?: number;
  hasArrow?: boolean;
  role?: 'dialog' | 'tooltip';
  id?: string;
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const FADES_FOR_MS = 150;

/** A box that stands at a view, inside the screen. */
export function AnchoredBox({
  anchor,
  close,
  isShown,
  placement,
  offset,
  hasArrow = false,
  role = 'dialog',
  id,
  label,
  style,
  children,
}: AnchoredBoxProps) {
  const window = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const from = useBoxOf(anchor, isShown);
  const [size, setSize] = useState({ width: 0, height: 0 });

  const area = { x: left, y: top, width: window.width - left - right, height: window.height - top - bottom };
  const place = from && size.width > 0 ? placeBeside(from, size, area, placement, offset) : undefined;
  const { backgroundColor = COLOR.white } = StyleSheet.flatten(style) ?? {};
  // Not "left" and "top": the box would be squeezed against the screen's edge while it is measured.
  const transform = place && [{ translateX: place.left }, { translateY: place.top }];
  return (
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
        duration={FADES_FOR_MS}
        id={id}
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
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', ...fromLeft(0), top: 0 },
  /** It waits in the screen's corner, over what the learner may want to press. */
  hidden: { opacity: 0, pointerEvents: 'none' },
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
