import { useEffect, useState } from 'react';

import { State, useStateOf } from '@/core/State';
import { $agora } from '@/platform/media';

import { isStillTalking } from './talking';

/** Follows a voice. The engine reports it five times a second, and only what changes is drawn. */
export function useIsTalking(uid: number, isMuted: boolean): boolean {
  const [isTalking] = useState(() => new State(false));
  useEffect(() => {
    if (isMuted) return;
    const stop = $agora.on('onAudioVolumeIndication', ({ speakers }) => {
      const speaker = speakers.find((one) => one.uid === uid);
      if (speaker) isTalking.set(isStillTalking(isTalking.get(), speaker.volume));
    });
    return () => {
      stop();
      isTalking.set(false);
    };
  }, [uid, isMuted, isTalking]);
  return useStateOf(isTalking);
}
