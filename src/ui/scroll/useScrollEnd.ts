import { useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

type ScrollHandler = NonNullable<ScrollViewProps['onScroll']>;

const AT_REST_AFTER_MS = 150;

/**
 * Properties for a list or scroll view: the handler is called when its content has come to rest. Phones tell so by
 * themselves only after a swipe, and not where a finger has moved the content slowly.
 */
export function useScrollEnd(onEnd: ScrollHandler, onScroll?: ScrollHandler): ScrollViewProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onEnd);
  useEffect(() => {
    latest.current = onEnd;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    scrollEventThrottle: 16,
    onScroll(event) {
      onScroll?.(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(event), AT_REST_AFTER_MS);
    },
  };
}
