import { useEffect, useState } from 'react';

import { TutorialFlow } from '@/core/model/enums';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { startingBlocks } from '@/newlearner';
import { MQTTTopic, useMQTT } from '@/realtime';

/** Nobody stays before an empty page because the service takes its time. */
const WAITS_FOR_MS = 1500;

/**
 * Follows what waits for a newcomer from abroad, while the tabs are there. Until the first answer it is true: there may
 * be a first lesson to set up, and the tabs would only flash up.
 */
export function useStartingBlocks(hasTabs: boolean): boolean {
  const events = useMQTT();
  // The newcomers' last question may have asked for them already.
  const isKnown = useStateOf(startingBlocks.state).blocks !== undefined;
  const isNewcomer = useUserInfo()?.tutorial_flow === TutorialFlow.GETTING_STARTED_GLOBAL;
  const isFollowing = hasTabs && isNewcomer;
  const [isAwaited, setAwaited] = useState(true);
  if (!isFollowing && !isAwaited) setAwaited(true);
  useEffect(() => {
    if (!isFollowing) return;
    const show = () => setAwaited(false);
    const timer = setTimeout(show, WAITS_FOR_MS);
    void startingBlocks.refresh().then(show);
    // Nobody tells of what has changed between the first answer and the first connection.
    const news = [MQTTTopic.uiBlockChanged, MQTTTopic.connected];
    const stops = news.map((event) => events.on(event, startingBlocks.refresh));
    return () => {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
      startingBlocks.forget();
    };
  }, [isFollowing, events]);
  return isFollowing && isAwaited && !isKnown;
}
