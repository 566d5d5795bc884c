import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { openModals } from '../overlay/openModals';
import { readFrom } from '../overlay/readFrom';

/**
 * For the heading of a page in a pager: a screen reader reads it when the page comes, and keys go on from there. What
 * lies above the page goes first.
 */
export function useReadInFront(isInFront: boolean): RefObject<HostInstance | null> {
  const heading = useRef<HostInstance>(null);
  useEffect(() => {
    if (!isInFront) return;
    const stop = openModals.subscribe(follow);
    function follow(): void {
      if (openModals.get().length > 0) return;
      stop();
      if (heading.current) readFrom(heading.current);
    }
    follow();
    return stop;
  }, [isInFront]);
  return heading;
}
