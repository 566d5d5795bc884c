import { useMemo } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ScheduledTopic } from '@/core/model/topicRecords';
import { useFetchTopicLastest } from '@/core/queries/dailyQueries';
import { useCached } from '@/core/queries/useCached';

import { useTabReload } from '../../tab/rows/useTabReload';

export interface DailyTopics {
  /** Of the learner's level. */
  today: readonly ScheduledTopic[];
  tomorrow: readonly ScheduledTopic[];
  /** Today's topics of all other levels. */
  diffLevel: readonly ScheduledTopic[];
  /** These levels, lowest first. */
  listDiffLevel: readonly number[];
}

const fetchTopicTomorrow = () => api.topics.getTopicTomorrow().then(expectSuccess);

export function useDailyTopic(): DailyTopics {
  const today = useFetchTopicLastest();
  const tomorrow = useCached({ queryKey: ['Daily_Topic_Tomorrow'], queryFn: fetchTopicTomorrow });
  useTabReload(today.refetch);
  useTabReload(tomorrow.refetch);
  const ofToday = today.data?.data;
  const ofTomorrow = tomorrow.data?.data;
  return useMemo(() => {
    const diffLevel = ofToday?.difference_level ?? [];
    const levels = new Set(diffLevel.map(({ level }) => level));
    return {
      today: ofToday?.same_level ?? [],
      tomorrow: ofTomorrow ?? [],
      diffLevel,
      listDiffLevel: [...levels].toSorted((one, other) => one - other),
    };
  }, [ofToday, ofTomorrow]);
}
