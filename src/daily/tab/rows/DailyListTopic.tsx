import type { useFetchTopicSuggest } from '@/core/queries/dailyQueries';

import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';
import { TopicRow } from './TopicRow';
import { useTabReload } from './useTabReload';

const TITLES = { topic_suggest: 'daily.topicYouMayLike', topic_not_done_quiz: 'daily.notDoneQuiz' } as const;

interface DailyListTopicProps {
  type: keyof typeof TITLES;
  query: ReturnType<typeof useFetchTopicSuggest>;
}

/** A list of topics that the service has chosen for this learner. */
export function DailyListTopic({ type, query }: DailyListTopicProps) {
  const { data, isLoading, refetch } = query;
  useTabReload(refetch);
  if (isLoading) return <LoadingDailyListHashtagTopic />;
  return <TopicRow topics={data?.data ?? []} title={{ tx: TITLES[type] }} showQuiz={type === 'topic_not_done_quiz'} />;
}
