import { useEffectEvent, useLayoutEffect } from 'react';

import { backKey } from '@/platform/backKey';

import type { BackSteps } from './backSteps';

/**
 * While active, the back key calls the handler; in a browser Escape does too. For what lies over a screen. The back key
 * goes through the steps inside it first.
 */
export function useBackKey(handler: () => void, isActive = true, steps?: BackSteps): void {
  const leave = useEffectEvent(handler);
  // As soon as it can be seen: the key must not go to what lies below.
  useLayoutEffect(() => {
    if (!isActive) return;
    const press = () => {
      if (!steps?.press()) leave();
      return true;
    };
    return backKey.listen(press, { onEscape: () => leave() });
  }, [isActive, steps]);
}
