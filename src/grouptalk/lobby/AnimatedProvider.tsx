import { createContext, type ReactNode, useContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { State } from '@/core/State';

interface RoomListScroll {
  /** For the list: called with each of its movements. */
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** What floats over the list then makes way. */
  isGoingDown: State<boolean>;
}

/** What a finger moves without meaning it. */
const PLAY = 8;

function follow(): RoomListScroll {
  const isGoingDown = new State(false);
  let last = 0;
  return {
    isGoingDown,
    onScroll({ nativeEvent: { contentOffset } }) {
      const place = Math.max(0, contentOffset.y);
      if (place > 0 && Math.abs(place - last) < PLAY) return;
      isGoingDown.set(place > last);
      last = place;
    },
  };
}

const Context = createContext<RoomListScroll>(follow());

/** How the lobby's list moves, for what floats over it. Nothing is drawn anew while it scrolls. */
export function AnimatedProvider({ children }: { children: ReactNode }) {
  const [scroll] = useState(follow);
  return <Context value={scroll}>{children}</Context>;
}

export const useAnimatedRoomList = (): RoomListScroll => useContext(Context);
