import { useEffect, useRef, useState } from 'react';

import { State, useStateOf } from '@/core/State';
import type { MediaEngine } from '@/platform/media/types';
import type { AnimationHandle } from '@/ui/animations';

import { isStillTalking } from './talking';

/** An animation that moves while somebody talks; 0 is the learner. What they do is told five times a second. */
export function useWave(engine: Pick<MediaEngine, 'on'>, uid: number, isMuted: boolean) {
  const wave = useRef<AnimationHandle>(null);
  const [voice] = useState(() => new State(false));
  useEffect(() => {
    if (isMuted) return;
    const stop = engine.on('onAudioVolumeIndication', ({ speakers }) => {
      const speaker = speakers.find((one) => one.uid === uid);
      if (speaker) voice.set(isStillTalking(voice.get(), speaker.volume));
    });
    return () => {
      stop();
      voice.set(false);
    };
  }, [engine, uid, isMuted, voice]);
  const isTalking = useStateOf(voice);
  useEffect(() => {
    if (isTalking) wave.current?.play();
    else wave.current?.reset();
  }, [isTalking]);
  return { wave, isTalking };
}
