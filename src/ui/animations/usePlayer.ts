import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';

import type { AnimationHandle } from './types';

/**
 * Hands a caller the operations of a player that may still be loading: the last one asked for meanwhile is
 * carried out as soon as the player is there.
 */
export function usePlayer(ref: Ref<AnimationHandle> | undefined, player: AnimationHandle | null) {
  const waiting = useRef<((player: AnimationHandle) => void) | null>(null);
  const current = useRef(player);

  useImperativeHandle(ref, () => {
    const run = (operation: (player: AnimationHandle) => void) => {
      if (current.current) operation(current.current);
      else waiting.current = operation;
    };
    return {
      play: (startFrame, endFrame) => run((loaded) => loaded.play(startFrame, endFrame)),
      reset: () => run((loaded) => loaded.reset()),
    };
  }, []);

  useEffect(() => {
    current.current = player;
    if (player) waiting.current?.(player);
    if (player) waiting.current = null;
  }, [player]);
}
