import { useEffect, useState } from 'react';

/** As long as a page needs to move out of sight. */
const LEAVES_FOR_MS = 600;

/** The last page that is still to be seen: on the way back it falls a little later than the step. */
export function useLeaving(step: number): number {
  const [last, setLast] = useState(step);
  if (step > last) setLast(step);
  useEffect(() => {
    if (step >= last) return;
    const timer = setTimeout(() => setLast(step), LEAVES_FOR_MS);
    return () => clearTimeout(timer);
  }, [step, last]);
  return last;
}
