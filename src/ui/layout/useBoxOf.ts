import { type RefObject, useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What comes above the view later on moves it. */
const MEASURES_EVERY_MS = 250;

const isSame = (one: Box, other: Box): boolean =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;

/** Where a view stands in the window, as long as something points at it. */
export function useBoxOf(view: RefObject<HostInstance | null>, isWatched = true): Box | undefined {
  const [box, setBox] = useState<Box>();
  useEffect(() => {
    if (!isWatched) return;
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const next = { x, y, width, height };
        setBox((last) => (last && isSame(last, next) ? last : next));
      });
    measure();
    const timer = setInterval(measure, MEASURES_EVERY_MS);
    return () => clearInterval(timer);
  }, [view, isWatched]);
  return box;
}
