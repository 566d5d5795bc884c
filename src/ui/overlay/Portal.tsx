import { useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { isRTL } from '@/i18n';

import { KeyboardIsAway, SheetScroller } from '../keyboard/contexts';
import { enter } from './focus';
import { focusHolder } from './focusHolder';
import { keepPress, type Layer, LAYERS, type PortalProps } from './layers';
import { openModal } from './openModals';

interface Modal {
  place: HTMLElement;
  layer: Layer;
}

/** Open modal views, the topmost last. */
let modals: Modal[] = [];

const heightOf = (layer: Layer): number => LAYERS.indexOf(layer);

const isBelow = (one: HTMLElement, other: HTMLElement): boolean =>
  (one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING) !== 0;

/** Only the topmost one takes presses, keys and a screen reader's focus. */
function settle(): void {
  const places = [document.getElementById('root'), ...modals.map(({ place }) => place)];
  places.forEach((place, index) => place?.toggleAttribute('inert', index < places.length - 1));
}

/** Returns the way back, to what had the focus before. */
function putOnTop(modal: Modal, opener: Element | undefined): () => void {
  const { place } = modal;
  const close = openModal(modal);
  // Of two in one layer the later one in the document lies above, also where both come back at once.
  modals = [...modals, modal].sort(
    (a, b) => heightOf(a.layer) - heightOf(b.layer) || (isBelow(a.place, b.place) ? -1 : 1),
  );
  settle();
  const leave = enter(place, opener);
  return () => {
    modals = modals.filter((other) => other !== modal);
    settle();
    leave();
    place.inert = true;
    close();
  };
}

/** Draws its content above the whole app. */
export function Portal({ layer = 'overlay', isModal = true, children }: PortalProps) {
  const place = useRef<View & HTMLElement>(null);
  const [focused] = useState(focusHolder);
  const opener = useRef<Element>(undefined);
  // Before the next press can come: the second half of a double tap would close what the first has opened.
  useLayoutEffect(() => {
    if (!isModal || !place.current) return;
    // A dialog that closes as this one opens has given the focus back to where it came from.
    opener.current ??= (focused?.closest('[inert]') ? document.activeElement : focused) ?? undefined;
    return putOnTop({ place: place.current, layer }, opener.current);
  }, [isModal, layer, focused]);
  return createPortal(
    <View
      ref={place as never}
      {...{ dir: isRTL ? 'rtl' : 'ltr' }}
      style={[styles.place, { zIndex: heightOf(layer) + 1 }]}
      pointerEvents="box-none"
      onClick={keepPress}
    >
      <KeyboardIsAway value={false}>
        <SheetScroller value={undefined}>{children}</SheetScroller>
      </KeyboardIsAway>
    </View>,
    document.body,
  );
}

const styles = StyleSheet.create({
  // It stands in the page, not in the app.
  place: { ...StyleSheet.absoluteFill, position: 'fixed' } as unknown as ViewStyle,
});
