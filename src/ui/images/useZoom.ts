import { useRef, useState } from 'react';
import { type GestureResponderEvent, useWindowDimensions, type ViewProps } from 'react-native';

import { AT_REST, moved, type Placement, type Point, zoomed } from './zoom';

const FAR_ENOUGH = 100;
const TAP = 8;
const DOUBLE_TAP_MS = 300;

interface Start {
  fingers: number;
  middle: Point;
  spread: number;
  placement: Placement;
}

/** Two fingers, a double tap or a wheel enlarge, one finger moves; a pull up or down leaves. */
export function useZoom(onLeave: () => void): { placement: Placement; pull: number; handlers: ViewProps } {
  const { width, height } = useWindowDimensions();
  const room = { x: width, y: height };
  const [placement, setPlacement] = useState(AT_REST);
  const [pull, setPull] = useState(0);
  const start = useRef<Start>(undefined);
  const lastTap = useRef(0);

  const read = ({ nativeEvent }: GestureResponderEvent): Omit<Start, 'placement'> => {
    // The last finger is no longer among the touches when it leaves.
    const [a = nativeEvent, b = a] = nativeEvent.touches;
    return {
      fingers: nativeEvent.touches.length,
      middle: { x: (a.pageX + b.pageX) / 2 - width / 2, y: (a.pageY + b.pageY) / 2 - height / 2 },
      spread: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
    };
  };

  const begin = (event: GestureResponderEvent): void => {
    start.current = { ...read(event), placement };
  };
  const move = (event: GestureResponderEvent): void => {
    const now = read(event);
    const from = start.current;
    if (!from || from.fingers !== now.fingers) return begin(event);
    const by = { x: now.middle.x - from.middle.x, y: now.middle.y - from.middle.y };
    if (now.fingers > 1)
      setPlacement(zoomed(room, moved(room, from.placement, by), now.spread / from.spread, now.middle));
    else if (placement.scale > 1) setPlacement(moved(room, from.placement, by));
    else setPull(by.y);
  };
  const end = (event: GestureResponderEvent): void => {
    const from = start.current;
    const { middle } = read(event);
    setPull(0);
    if (Math.abs(pull) > FAR_ENOUGH) return onLeave();
    if (!from || Math.hypot(middle.x - from.middle.x, middle.y - from.middle.y) > TAP) return;
    const isSecond = Date.now() - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = isSecond ? 0 : Date.now();
    if (isSecond) setPlacement(placement.scale > 1 ? AT_REST : zoomed(room, AT_REST, 2.5, middle));
  };

  const wheel = {
    onWheel: ({ deltaY, pageX, pageY }: WheelEvent) =>
      setPlacement((now) =>
        zoomed(room, now, Math.exp(-deltaY / 300), { x: pageX - width / 2, y: pageY - height / 2 }),
      ),
  };
  return {
    placement,
    pull,
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderGrant: begin,
      onResponderMove: move,
      onResponderRelease: end,
      onResponderTerminate: () => setPull(0),
      ...(wheel as object),
    },
  };
}
