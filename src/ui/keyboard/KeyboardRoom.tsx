import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { KeyboardIsAway, type KeyboardRoomProps } from './contexts';
import { useKeyboardHeight } from './useKeyboardHeight';

/** A view whose content ends where the keyboard begins. */
export function KeyboardRoom({ isOff = false, style, ...view }: KeyboardRoomProps) {
  const isAway = useContext(KeyboardIsAway);
  const keyboard = useKeyboardHeight();
  const [covered, setCovered] = useState(0);
  const place = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    // Without a keyboard nothing is measured: the browser would have to lay out each page before it shows.
    if (keyboard === 0 || isOff) return setCovered(0);
    const element = place.current;
    // What lies under a dialog keeps still: the keyboard is not for it.
    if (!element || isAway || element.closest('[inert]')) return;
    const below = window.innerHeight - element.getBoundingClientRect().bottom;
    setCovered(Math.max(0, keyboard - below));
  }, [isAway, isOff, keyboard]);

  return (
    <KeyboardIsAway value={isAway || !isOff}>
      <View ref={place as never} {...view} style={[style, covered > 0 && { paddingBottom: covered }]} />
    </KeyboardIsAway>
  );
}
