import { useEffect, useLayoutEffect, useRef } from 'react';

import { backKey } from '@/platform/backKey';

/** While active, the back key calls the handler; in a browser Escape does too. For what lies over a screen. */
export function useBackKey(handler: () => void, isActive = true): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  // As soon as it can be seen: the key must not go to what lies below.
  useLayoutEffect(() => {
    if (!isActive) return;
    const press = () => {
      latest.current();
      return true;
    };
    return backKey.listen(press, { hasEscape: true });
  }, [isActive]);
}
