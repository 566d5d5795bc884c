import type { KeyboardEvent as KeyPress, PointerEvent as PointerPress, SyntheticEvent } from 'react';

import type { Microphone } from './Microphone';

/** How far a finger or the mouse may stray from the button, in points. */
const STRAY = 24;

const EVENTS = ['pointermove', 'pointerup', 'pointercancel', 'keydown', 'keyup', 'blur'];

function isBeside(button: Element, { clientX: x, clientY: y }: PointerEvent): boolean {
  const { left, right, top, bottom } = button.getBoundingClientRect();
  return Math.max(left - x, x - right, top - y, y - bottom) > STRAY;
}

/** Another finger on the slides, which are a page of their own, takes the focus from this one and interrupts nobody. */
const hasLostWindow = ({ type, target }: Event): boolean =>
  type === 'blur' && target === window && document.activeElement?.tagName !== 'IFRAME';

const isEscape = (event: Event): boolean => event instanceof KeyboardEvent && event.key === 'Escape';

/** By the time it is let go the button may be covered, disabled or gone: so the whole window is asked. */
function hold({ press, letGo }: Microphone, isEnd: (event: Event) => boolean): void {
  const gesture = new AbortController();
  const follow = (event: Event) => {
    if (!isEnd(event) && !hasLostWindow(event) && !isEscape(event)) return;
    gesture.abort();
    letGo();
  };
  press();
  for (const type of EVENTS) window.addEventListener(type, follow, { capture: true, signal: gesture.signal });
}

/** What a browser's button needs beside its taps to be held, by a finger, the mouse or a key. */
export const holdHandlers = (microphone: Microphone): object => ({
  onPointerDown({ button, pointerId, currentTarget }: PointerPress) {
    if (button !== 0) return;
    hold(microphone, (event) => {
      if (!(event instanceof PointerEvent) || event.pointerId !== pointerId) return false;
      return event.type !== 'pointermove' || isBeside(currentTarget, event);
    });
  },
  onKeyDown({ key, repeat }: KeyPress) {
    if ((key !== ' ' && key !== 'Enter') || repeat) return;
    hold(microphone, ({ type }) => type === 'keyup' || type === 'blur');
  },
  /** It would open under a finger that rests. */
  onContextMenu: (event: SyntheticEvent) => event.preventDefault(),
});
