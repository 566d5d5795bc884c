import { useEffect, useEffectEvent } from 'react';

import { network } from '@/platform/network';
import { MQTTTopic, useMQTT } from '@/realtime';

/** Calls when another learner may have done something, and when the network is back: nobody knows what was missed. */
export function useNews(follow: () => void): void {
  const events = useMQTT();
  const hear = useEffectEvent(follow);
  useEffect(() => {
    // The channel tells it, too, but only where it has noticed.
    const stops = [events.on(MQTTTopic.uiBlockChanged, () => hear()), network.onReturn(() => hear())];
    return () => stops.forEach((stop) => stop());
  }, [events]);
}
