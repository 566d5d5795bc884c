import { type ReactNode, useEffect } from 'react';
import { createPortal } from 'react-dom';

let modals = 0;

/** What lies under a modal view takes neither keys nor a screen reader's focus. Returns the way back. */
function coverApp(): () => void {
  const focused = document.activeElement;
  const count = (change: 1 | -1) => {
    modals += change;
    document.getElementById('root')?.toggleAttribute('inert', modals > 0);
  };
  count(1);
  return () => {
    count(-1);
    if (focused instanceof HTMLElement && document.activeElement === document.body)
      focused.focus({ preventScroll: true });
  };
}

/** Draws its content above the whole app, in the order of opening. */
export function Portal({ children, isModal = true }: { children: ReactNode; isModal?: boolean }) {
  useEffect(() => {
    if (isModal) return coverApp();
  }, [isModal]);
  return createPortal(children, document.body);
}

/** Browsers need no host: a portal leads straight into the page. */
export const PortalHost = (): null => null;
