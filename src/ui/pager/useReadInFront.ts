import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

import { openModals } from '../overlay/openModals';

function read(heading: HostInstance): void {
  if (Platform.OS !== 'web') return AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  const element = heading as unknown as HTMLElement;
  // A button among them stays one for the tab key, and shows the focus. Others take it to be read, not to be pressed.
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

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
      if (heading.current) read(heading.current);
    }
    follow();
    return stop;
  }, [isInFront]);
  return heading;
}
