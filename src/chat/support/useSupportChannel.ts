import { useCallback, useEffect, useState } from 'react';

import { MQTTTopic, useChat, useMQTT } from '@/realtime';

/** The learner's support channel. The app asks for it at its start, and anew here where that has failed. */
export function useSupportChannel() {
  const { summary, syncSummary } = useChat();
  const events = useMQTT();
  const [isAsking, setAsking] = useState(true);
  const channelId = summary?.support_channel_id ?? '';

  const ask = useCallback(async () => {
    setAsking(true);
    await syncSummary();
    setAsking(false);
  }, [syncSummary]);
  useEffect(() => {
    if (channelId) return;
    void ask();
    return events.on(MQTTTopic.connected, () => void ask());
  }, [channelId, ask, events]);
  return { channelId, isAsking, ask };
}
