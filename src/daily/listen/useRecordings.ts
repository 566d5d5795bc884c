import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { TopicRecording } from '@/core/model/afterLessonRecords';
import type { Id } from '@/core/model/Id';
import { fetchFriendsStatusAction, fetchModeratorStatusAction } from '@/core/store/relationActions';
import { useAppDispatch } from '@/core/store/store';

/** The lessons that others took on a topic, once they have come. Where they can't be had there are none. */
export function useRecordings(topicId: Id): TopicRecording[] | undefined {
  const dispatch = useAppDispatch();
  const [recordings, setRecordings] = useState<TopicRecording[]>();
  useEffect(() => {
    let isWanted = true;
    const show = (found: TopicRecording[]) => {
      if (!isWanted) return;
      setRecordings(found);
      void dispatch(fetchFriendsStatusAction(found.map(({ user_id }) => user_id)));
      void dispatch(fetchModeratorStatusAction(found.map(({ moderator_id }) => moderator_id)));
    };
    api.history
      .getTopLearner(topicId)
      .then(expectSuccess)
      .then(({ data }) => show(data))
      .catch((error: unknown) => {
        console.warn('[LISTEN]', error);
        show([]);
      });
    return () => {
      isWanted = false;
    };
  }, [topicId, dispatch]);
  return recordings;
}
