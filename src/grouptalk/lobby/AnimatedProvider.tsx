import { createContext, type ReactNode, useContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { State } from '@/core/State';

interface RoomListScroll {
  /** For the list. */
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** The learner reads on: what floats over the list makes way. */
  isGoingDown: State<boolean>;
}

/** Pixels. A resting finger moves the list by less. */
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

/** Tells what floats over the lobby's list which way it is scrolled. Only a change of direction is drawn. */
export function AnimatedProvider({ children }: { children: ReactNode }) {
  const [scroll] = useState(follow);
  return <Context value={scroll}>{children}</Context>;
}

export const useAnimatedRoomList = (): RoomListScroll => useContext(Context);
