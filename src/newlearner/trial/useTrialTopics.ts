import { useCallback, useEffect, useState } from 'react';

import { isSuccess } from '@/core/http';
import type { TopicItem } from '@/core/model/topicRecords';
import { store, useAppSelector } from '@/core/store/store';
import { getListTopicTrailAction } from '@/core/store/trialLessonSlice';

interface TrialTopics {
  topics: readonly TopicItem[];
  state: 'loading' | 'loaded' | 'failed';
  reload: () => void;
}

/** What a first lesson can be about. A list that is known shows until the new one has come. */
export function useTrialTopics(): TrialTopics {
  const topics = useAppSelector(({ setUpTrialLessonSlice }) => setUpTrialLessonSlice.listTopic);
  const [state, setState] = useState<TrialTopics['state']>('loading');
  const load = useCallback(async () => {
    setState('loading');
    const hasCome = await store.dispatch(getListTopicTrailAction()).unwrap().then(isSuccess, () => false);
    setState(hasCome ? 'loaded' : 'failed');
  }, []);
  useEffect(() => void load(), [load]);
  return { topics, state, reload: () => void load() };
}
