import { type ReactNode, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

/** Open modal views, the topmost last. */
const modals: HTMLElement[] = [];

/** Only the topmost one takes presses, keys and a screen reader's focus. */
function settle(): void {
  const layers = [document.getElementById('root'), ...modals];
  layers.forEach((layer, index) => layer?.toggleAttribute('inert', index < layers.length - 1));
}

/** A screen reader starts with the dialog's name; a field in it may have the focus already. */
function enter(place: HTMLElement): void {
  const dialog = place.querySelector<HTMLElement>('[role$="dialog"]');
  if (!dialog || place.contains(document.activeElement)) return;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  dialog.focus({ preventScroll: true });
}

/** Returns the way back, to what had the focus before. */
function openModal(place: HTMLElement, opener: Element | null): () => void {
  modals.push(place);
  settle();
  enter(place);
  return () => {
    const focused = document.activeElement;
    const isFocusFree = focused === document.body || place.contains(focused);
    modals.splice(modals.indexOf(place), 1);
    place.inert = true;
    settle();
    if (isFocusFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}

/** Draws its content above the whole app, in the order of opening. While modal, it keeps everything else out of reach. */
export function Portal({ children, isModal = true }: { children: ReactNode; isModal?: boolean }) {
  const place = useRef<HTMLDivElement>(null);
  const [opener] = useState(() => document.activeElement);
  useEffect(() => {
    if (isModal && place.current) return openModal(place.current, opener);
  }, [isModal, opener]);
  return createPortal(<div ref={place}>{children}</div>, document.body);
}

/** Browsers need no host: a portal leads straight into the page. */
export const PortalHost = (): null => null;
