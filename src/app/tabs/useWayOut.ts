import { useEffect, useRef } from 'react';

import { switchTab } from './switchTab';

/** A link may have turned the tabs under a newcomer's steps. After these the learner sees what they have led to. */
export function useWayOut(isInSteps: boolean): void {
  const wasInSteps = useRef(false);
  useEffect(() => {
    if (wasInSteps.current && !isInSteps) switchTab('GetStarted');
    wasInSteps.current = isInSteps;
  }, [isInSteps]);
}
