import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells by how much a number has changed since it was first known. */
export function useChangeOf(count: number | undefined, follow: (by: number) => void): void {
  const before = useRef(count);
  const tell = useEffectEvent(follow);
  useEffect(() => {
    const by = (count ?? 0) - (before.current ?? count ?? 0);
    before.current = count;
    if (by !== 0) tell(by);
  }, [count]);
}
