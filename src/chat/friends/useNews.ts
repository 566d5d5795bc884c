import { useEffect, useEffectEvent } from 'react';

import { MQTTTopic, useMQTT } from '@/realtime';

/** Calls when another learner may have done something, and when the network is back: nobody knows what was missed. */
export function useNews(follow: () => void): void {
  const events = useMQTT();
  const hear = useEffectEvent(follow);
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, () => hear()), [events]);
}
