import { useFetchTopicNotDoneQuiz } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';
import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';
import { useTabReload } from './useTabReload';

/** Lessons that the learner took without doing their quiz. */
export function DailyNotDoneQuizTopicList() {
  const { data, isLoading, refetch } = useFetchTopicNotDoneQuiz();
  useTabReload(refetch);
  if (isLoading) return <LoadingDailyListHashtagTopic />;
  return <DailyListTopic data={data?.data ?? []} type="topic_not_done_quiz" />;
}
