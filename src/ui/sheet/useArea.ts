import { useContext, useRef, useState } from 'react';
import type { HostInstance, LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardIsAway } from '../keyboard/contexts';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';
import { useIsLow } from '../layout/useIsLow';
import { useScreenSize } from '../layout/useScreenSize';
import type { Area } from './heights';

/** The view that a sheet stands in: the whole screen until it has been measured. */
export function useArea(isInPlace: boolean) {
  const screen = useScreenSize();
  const isLow = useIsLow();
  const insets = useSafeAreaInsets();
  const isAway = useContext(KeyboardIsAway) && isInPlace;
  const keyboard = useKeyboardHeight();
  const place = useRef<HostInstance>(null);
  const [box, setBox] = useState({ top: 0, bottom: screen.height });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A phone would say where its owner stands, which may have been scrolled.
    if (!isInPlace) return setBox({ top: 0, bottom: nativeEvent.layout.height });
    place.current?.measureInWindow((_x, top, _width, height) => setBox({ top, bottom: top + height }));
  };

  const below = Math.max(0, screen.height - box.bottom);
  const area: Area = {
    height: box.bottom - box.top,
    isLow,
    covered: isAway ? 0 : Math.max(0, keyboard - below),
    top: Math.max(0, insets.top - box.top),
  };
  return { area, bottom: box.bottom, below, view: { ref: place, onLayout: measure } };
}
