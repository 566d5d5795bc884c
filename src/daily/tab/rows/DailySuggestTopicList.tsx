import { useFetchTopicSuggest } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';
import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';
import { useTabReload } from './useTabReload';

/** Topics that the learner may like. */
export function DailySuggestTopicList() {
  const { data, isLoading, refetch } = useFetchTopicSuggest();
  useTabReload(refetch);
  if (isLoading) return <LoadingDailyListHashtagTopic />;
  return <DailyListTopic data={data?.data ?? []} type="topic_suggest" />;
}
