import { useEffect, useRef } from 'react';
import { View } from 'react-native';

interface ListEndProps {
  /** New rows that end near count anew. */
  rows: readonly unknown[];
  list: () => Element | undefined;
  /** In visible lengths of the list. */
  distance: number;
  onNear: () => void;
}

/** Stands behind the last row. The browser itself watches how near the visible part comes. */
export function ListEnd({ rows, list, distance, onNear }: ListEndProps) {
  const mark = useRef<View & HTMLElement>(null);
  const latest = useRef({ list, onNear });
  useEffect(() => {
    latest.current = { list, onNear };
  });
  useEffect(() => {
    if (!mark.current) return;
    // A busy browser tells several moments at once: only the last of them is now.
    const look = (moments: IntersectionObserverEntry[]) => moments.at(-1)?.isIntersecting && latest.current.onNear();
    const watch = new IntersectionObserver(look, { root: latest.current.list(), rootMargin: `${distance * 100}%` });
    watch.observe(mark.current);
    return () => watch.disconnect();
  }, [rows, distance]);
  return <View ref={mark as never} />;
}
