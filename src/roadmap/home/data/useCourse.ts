import { useEffect } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { useCached } from '@/core/queries/useCached';
import { MQTTTopic, useMQTT } from '@/realtime';

/** A course with its topics. It comes anew when the service has news, and after a failure once the network is back. */
export function useCourse(id?: Id | null) {
  const events = useMQTT();
  const query = useCached({
    queryKey: ['Home_Course', id],
    queryFn: () => api.roadmap.getRoadmapDetail(id ?? '').then(expectSuccess),
    enabled: Boolean(id),
  });
  const { refetch, isError } = query;
  useEffect(() => {
    if (!id) return;
    return events.on(MQTTTopic.uiBlockChanged, () => void refetch());
  }, [events, id, refetch]);
  useEffect(() => {
    if (!isError) return;
    return events.on(MQTTTopic.connected, () => void refetch());
  }, [events, isError, refetch]);
  return query;
}
