import { useEffect, useState } from 'react';

import { TutorialFlow } from '@/core/model/enums';
import { useAppSelector } from '@/core/store/store';
import { startingBlocks } from '@/newlearner';

/** Nobody stays before an empty page because the service takes its time. */
const PATIENCE = 1500;

/**
 * Just after the start nobody knows yet whether a newcomer has a first lesson to set up. Tabs that showed before the
 * answer would only flash up.
 */
export function useIsUnsettled(): boolean {
  const isUnknown = useAppSelector(
    ({ USER }) =>
      USER.isTestTrail === undefined && USER.current?.tutorial_flow === TutorialFlow.GETTING_STARTED_GLOBAL,
  );
  const [isWaiting, setWaiting] = useState(isUnknown);
  useEffect(() => {
    if (!isWaiting) return;
    const stop = () => setWaiting(false);
    const timer = setTimeout(stop, PATIENCE);
    void startingBlocks.refresh().then(stop);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting && isUnknown;
}
