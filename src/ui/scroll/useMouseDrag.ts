import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

interface Scroller {
  getNativeScrollRef: () => HostInstance | null | undefined;
}

const SLOP = 8;
/** Content glides on as far as it would get in this time at the speed that it was let go with. */
const GLIDES_FOR_MS = 250;
const SETTLED_AFTER_MS = 600;

/** A press belongs to one view only, the innermost. */
let taken: PointerEvent | undefined;

const stop = (event: Event): void => {
  event.preventDefault();
  event.stopPropagation();
};

/** Follows one press until it is let go. */
function drag(element: HTMLElement, from: PointerEvent): void {
  const left = element.scrollLeft;
  const isPaged = getComputedStyle(element).scrollSnapType !== 'none';
  const gesture = new AbortController();
  let last = from;
  let speed = 0;
  let isDragging = false;

  const move = (event: PointerEvent) => {
    const by = { x: from.clientX - event.clientX, y: from.clientY - event.clientY };
    if (!isDragging && (Math.abs(by.x) < SLOP || Math.abs(by.x) < Math.abs(by.y))) return;
    isDragging = true;
    // The browser would mark texts, and pull the content back to its page.
    Object.assign(element.style, { userSelect: 'none', scrollSnapType: 'none' });
    speed = (last.clientX - event.clientX) / Math.max(1, event.timeStamp - last.timeStamp);
    last = event;
    element.scrollLeft = left + by.x;
  };
  const letGo = () => {
    gesture.abort();
    if (!isDragging) return;
    const aim = element.scrollLeft + speed * GLIDES_FOR_MS;
    // Where content comes to rest at its rows, the first one tells how far they lie apart.
    const page = element.firstElementChild?.firstElementChild?.clientWidth ?? element.clientWidth;
    const turn = Math.max(-1, Math.min(1, Math.round((aim - left) / page)));
    element.scroll({ left: isPaged ? left + turn * page : aim, behavior: 'smooth' });
    setTimeout(() => Object.assign(element.style, { userSelect: '', scrollSnapType: '' }), SETTLED_AFTER_MS);
    // What lies under the mouse was not meant.
    element.addEventListener('click', stop, { capture: true });
    setTimeout(() => element.removeEventListener('click', stop, { capture: true }));
  };
  window.addEventListener('pointermove', move, { signal: gesture.signal });
  window.addEventListener('pointerup', letGo, { signal: gesture.signal });
  window.addEventListener('dragstart', stop, { signal: gesture.signal });
}

/** A mouse drags the content of a horizontal scroll view as a finger does. */
export function useMouseDrag(scroller: RefObject<Scroller | null>, isActive: boolean): void {
  useEffect(() => {
    const element = scroller.current?.getNativeScrollRef() as HTMLElement | null | undefined;
    if (!element || !isActive) return;
    const press = (event: PointerEvent) => {
      const isMouse = event.pointerType === 'mouse' && event.button === 0;
      if (!isMouse || event === taken || (event.target as Element).closest('input, textarea')) return;
      taken = event;
      drag(element, event);
    };
    element.addEventListener('pointerdown', press);
    return () => element.removeEventListener('pointerdown', press);
  }, [scroller, isActive]);
}
