import { type RefObject, useEffect, useRef } from 'react';

/** For what comes late: whether the component that waits for it still stands. */
export function useIsThere(): Readonly<RefObject<boolean>> {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => void (isThere.current = false);
  }, []);
  return isThere;
}
