import { useEffect, useState } from 'react';

/** A finger that taps twice does so within this time. */
const SECOND_TAP = 350;

/** True for a moment with every other value of `of`: a tap, or its second half, may still be meant for the one before. */
export function useIsNew(of: unknown): boolean {
  const [known, setKnown] = useState(of);
  const isNew = !Object.is(known, of);
  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setKnown(of), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [isNew, of]);
  return isNew;
}
