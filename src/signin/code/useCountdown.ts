import { useEffect, useState } from 'react';

import { useTimer1s } from '@/shell/timer/timer1s';

const RESENDS_AFTER_SECONDS = 60;

/** The seconds until a new code may be asked for; they begin anew with each one. */
export function useCountdown(resends: number): number {
  const timer = useTimer1s();
  const [left, setLeft] = useState(RESENDS_AFTER_SECONDS);
  useEffect(() => {
    const until = Date.now() + RESENDS_AFTER_SECONDS * 1000;
    // Browsers let a page that nobody sees tick more slowly.
    const count = () => setLeft(Math.max(0, Math.ceil((until - Date.now()) / 1000)));
    count();
    return timer.on(count);
  }, [resends, timer]);
  return left;
}
