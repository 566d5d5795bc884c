import { useRef, useState } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

const FAR_ENOUGH = 80;

/** Follows a finger downwards; let go far enough down, it calls back. */
export function useDragDown(onDragged: () => void): { distance: number; handlers: GestureResponderHandlers } {
  const [distance, setDistance] = useState(0);
  const start = useRef(0);
  const moved = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - start.current);
  return {
    distance,
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderGrant: ({ nativeEvent }) => {
        start.current = nativeEvent.pageY;
      },
      onResponderMove: (event) => setDistance(moved(event)),
      onResponderRelease: (event) => {
        setDistance(0);
        if (moved(event) > FAR_ENOUGH) onDragged();
      },
      onResponderTerminate: () => setDistance(0),
    },
  };
}
