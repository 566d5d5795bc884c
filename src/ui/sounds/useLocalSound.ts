import { useEffect, useState } from 'react';

import { createPlayer } from './createPlayer';
import { LocalSounds } from './LocalSounds';
import { soundFiles, type LocalSoundKey } from './soundFiles';

/** Plays the app's short sounds, and silences those of the screen when it goes away. */
export function useLocalSound() {
  const [sounds] = useState(() => new LocalSounds<LocalSoundKey>((key) => createPlayer(soundFiles[key])));
  useEffect(() => sounds.enter(), [sounds]);
  return { play: sounds.play };
}
