import { useEffect } from 'react';

import { Signal } from '@/platform/Signal';

const tick = new Signal();
const timer = { on: tick.listen };

/** One tick a second, shared by every clock and countdown. `on` returns the removal. */
export const useTimer1s = () => timer;

/** Lets the shared tick run while the app stands. */
export function useTimer1sHost(): void {
  useEffect(() => {
    const running = setInterval(() => tick.emit(), 1000);
    return () => clearInterval(running);
  }, []);
}
