import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useFetchTopicNotDoneQuiz } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';

/** Lessons that the learner took without doing their quiz. */
export function DailyNotDoneQuizTopicList() {
  const query = useFetchTopicNotDoneQuiz();
  const { refetch } = query;
  // Back from a lesson, its quiz is open; back from a quiz, it is done.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  return <DailyListTopic type="topic_not_done_quiz" query={query} />;
}
