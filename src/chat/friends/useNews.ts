import { useEffect, useEffectEvent } from 'react';

import { MQTTTopic, useMQTT } from '@/realtime';

/** Calls when another learner may have done something. */
export function useNews(follow: () => void): void {
  const events = useMQTT();
  const hear = useEffectEvent(follow);
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, () => hear()), [events]);
}
