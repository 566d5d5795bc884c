import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useFetchTopicNotDoneQuiz, useFetchTopicSuggest } from '@/core/queries/dailyQueries';

import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';
import { TopicRow } from './TopicRow';
import { useTabReload } from './useTabReload';

const TITLES = { topic_suggest: 'daily.topicYouMayLike', topic_not_done_quiz: 'daily.notDoneQuiz' } as const;

interface DailyListTopicProps {
  type: keyof typeof TITLES;
  query: ReturnType<typeof useFetchTopicSuggest>;
}

/** A list of topics that the service has chosen for this learner. */
function DailyListTopic({ type, query }: DailyListTopicProps) {
  const { data, isLoading, refetch } = query;
  useTabReload(refetch);
  if (isLoading) return <LoadingDailyListHashtagTopic />;
  return <TopicRow topics={data?.data ?? []} title={{ tx: TITLES[type] }} showQuiz={type === 'topic_not_done_quiz'} />;
}

/** Topics that the learner may like. */
export const DailySuggestTopicList = () => <DailyListTopic type="topic_suggest" query={useFetchTopicSuggest()} />;

/** Lessons that the learner took without doing their quiz. */
export function DailyNotDoneQuizTopicList() {
  const query = useFetchTopicNotDoneQuiz();
  const { refetch } = query;
  // Back from a lesson, its quiz is open; back from a quiz, it is done.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  return <DailyListTopic type="topic_not_done_quiz" query={query} />;
}
