import { useEffect, useState } from 'react';

import { serviceClock } from '@/core/http';
import { Signal } from '@/platform/Signal';

const tick = new Signal();
const timer = { on: tick.listen };

/** Timers can be a little early, and then the second would not have changed. */
const AFTER_ITS_BEGINNING_MS = 20;

/** One tick a second, shared by every clock and countdown. `on` returns the removal. */
export const useTimer1s = () => timer;

/** The time at the service in milliseconds, anew each second; while nothing runs it stands still. */
export function useServiceTime(isRunning = true): number {
  const [now, setNow] = useState(serviceClock.now);
  useEffect(() => {
    if (!isRunning) return;
    const follow = () => setNow(serviceClock.now());
    follow();
    return timer.on(follow);
  }, [isRunning]);
  return now;
}

/**
 * Ticks as each second begins at the service, until the returned end: so a countdown leaves none out and shows none
 * twice, also when the clock has just been set right by a part of a second.
 */
export function runTimer1s(): () => void {
  let next: ReturnType<typeof setTimeout>;
  const wait = () => {
    next = setTimeout(run, 1000 - (serviceClock.now() % 1000) + AFTER_ITS_BEGINNING_MS);
  };
  const run = () => {
    tick.emit();
    wait();
  };
  wait();
  return () => clearTimeout(next);
}

/** Lets the shared tick run while the app stands. */
export const useTimer1sHost = (): void => useEffect(runTimer1s, []);
