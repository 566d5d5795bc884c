import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useFetchTopicNotDoneQuiz } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';
import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';
import { useTabReload } from './useTabReload';

/** Lessons that the learner took without doing their quiz. */
export function DailyNotDoneQuizTopicList() {
  const { data, isLoading, refetch } = useFetchTopicNotDoneQuiz();
  useTabReload(() => refetch({ cancelRefetch: false }));
  // Back from a lesson, its quiz is open; back from a quiz, it is done.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  if (isLoading) return <LoadingDailyListHashtagTopic />;
  return <DailyListTopic data={data?.data ?? []} type="topic_not_done_quiz" />;
}
