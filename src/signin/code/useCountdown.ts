import { useEffect, useState } from 'react';

const SECONDS = 60;

/** The seconds until a new code may be asked for; they begin anew with each one. */
export function useCountdown(resends: number): number {
  const [left, setLeft] = useState(SECONDS);
  useEffect(() => {
    const until = Date.now() + SECONDS * 1000;
    // Browsers let a page that nobody sees tick more slowly.
    const tick = () => setLeft(Math.max(0, Math.ceil((until - Date.now()) / 1000)));
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [resends]);
  return left;
}
