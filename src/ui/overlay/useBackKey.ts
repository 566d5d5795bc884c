import { useEffect, useRef } from 'react';

import { backKey } from '@/platform/backKey';

/** While active, the back key calls the handler; in a browser Escape does too. */
export function useBackKey(handler: () => void, isActive = true): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    if (!isActive) return;
    return backKey.listen(() => {
      latest.current();
      return true;
    });
  }, [isActive]);
}
