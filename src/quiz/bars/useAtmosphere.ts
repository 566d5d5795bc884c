import { useEffect } from 'react';

import { useLocalSound } from '@/ui/sounds';

/** A soft sound for as long as `isOn`. */
export function useAtmosphere(isOn: boolean): void {
  const { play } = useLocalSound();
  useEffect(() => {
    if (!isOn) return;
    const sound = play('atmosphere', true, 0.15);
    return () => void sound.then((playing) => playing?.release());
  }, [isOn, play]);
}
