import { useEffect } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';
import { useUserInfo } from '@/core/store/accessors';
import { MQTTTopic, useMQTT } from '@/realtime';

/**
 * 1 while the partner is online, 0 while not, undefined before the service has answered. `known` is what the list of
 * conversations showed, for an answer that doesn't tell.
 */
export function usePartnerStatus(channelId: string, known?: number): number | undefined {
  const events = useMQTT();
  const learnerId = useUserInfo()?.id;
  const { data: answer, refetch } = useCached({
    queryKey: ['Chat_Channel', channelId],
    queryFn: () => api.chat.getChannelUser(channelId).then(expectSuccess),
    // Each visit asks anew: an old answer would show somebody as there who has left.
    gcTime: 0,
  });
  // The service calls it the learner's own, but it is the partner's.
  const status = answer && (answer.data?.my_participant_status?.online_status ?? known);
  useEffect(() => events.on(MQTTTopic.connected, () => void refetch()), [events, refetch]);
  const isOnline = status === 1;
  useEffect(() => {
    if (isOnline) return;
    // Who writes has come meanwhile.
    return events.on(MQTTTopic.channelMessage, ({ channel_id, sender }) => {
      if (channel_id === channelId && sender.id !== learnerId) void refetch({ cancelRefetch: false });
    });
  }, [events, channelId, learnerId, isOnline, refetch]);
  return status;
}
