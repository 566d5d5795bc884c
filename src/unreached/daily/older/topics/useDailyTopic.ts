/*
 * Gathers the topics of today and tomorrow from two queries and hands the refetch of both to the
 * tab's reload. A list that has not arrived stands as an empty one, so callers need no check for
 * undefined.
 */
import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ScheduledTopic } from '@/core/model/topicRecords';
import { useFetchTopicLastest } from '@/core/queries/dailyQueries';
import { useCached } from '@/core/queries/useCached';
import { useTabReload } from '@/daily/tab/rows/useTabReload';

export interface DailyTopics {
  /** Of the learner's level. */
  today: readonly ScheduledTopic[];
  tomorrow: readonly ScheduledTopic[];
  /** Today's topics of all other levels. */
  diffLevel: readonly ScheduledTopic[];
}

const fetchTopicTomorrow = () => api.topics.getTopicTomorrow().then(expectSuccess);

export function useDailyTopic(): DailyTopics {
  // One answer carries both today and diffLevel, so these two arrive and reload together, apart
  // from tomorrow.
  const today = useFetchTopicLastest();
  const tomorrow = useCached({ queryKey: ['Daily_Topic_Tomorrow'], queryFn: fetchTopicTomorrow });
  useTabReload(today.refetch);
  useTabReload(tomorrow.refetch);
  // The object is new at each call, so effects should depend on its lists rather than on it.
  return {
    today: today.data?.data?.same_level ?? [],
    tomorrow: tomorrow.data?.data ?? [],
    diffLevel: today.data?.data?.difference_level ?? [],
  };
}
