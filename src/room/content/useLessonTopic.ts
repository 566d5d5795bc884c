import { useEffect, useState } from 'react';

import type { TopicDetail } from '@/core/model/topicRecords';
import { useFetchTopicDetail } from '@/core/queries/detailQueries';
import { useRoom } from '@/realtime';

/** What the lesson is about. The last topic stays until the next one is there. */
export function useLessonTopic(): TopicDetail | undefined {
  const { room } = useRoom();
  const { data, isError, refetch } = useFetchTopicDetail(room?.topic_id);
  const topic = data?.data;
  const [last, setLast] = useState(topic);
  if (topic && topic !== last) setLast(topic);

  useEffect(() => {
    if (isError) void refetch({ cancelRefetch: false });
    // After a failure the next news of the room count, not the failure itself.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [room]);
  return room?.topic_id ? (topic ?? last) : undefined;
}
