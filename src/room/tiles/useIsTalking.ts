import { useEffect, useState } from 'react';

import { State, useStateOf } from '@/core/State';
import type { MediaEngine } from '@/platform/media/types';

import { isStillTalking } from './talking';

/** Follows a voice. The engine reports it five times a second, and only what changes is drawn. */
export function useIsTalking(engine: Pick<MediaEngine, 'on'>, uid: number, isMuted: boolean): boolean {
  const [isTalking] = useState(() => new State(false));
  useEffect(() => {
    if (isMuted) return;
    const stop = engine.on('onAudioVolumeIndication', ({ speakers }) => {
      const speaker = speakers.find((one) => one.uid === uid);
      if (speaker) isTalking.set(isStillTalking(isTalking.get(), speaker.volume));
    });
    return () => {
      stop();
      isTalking.set(false);
    };
  }, [engine, uid, isMuted, isTalking]);
  return useStateOf(isTalking);
}
