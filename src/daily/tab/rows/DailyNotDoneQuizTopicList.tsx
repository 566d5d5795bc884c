import { useFetchTopicNotDoneQuiz } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';

/** Lessons that the learner took without doing their quiz. */
export const DailyNotDoneQuizTopicList = () => (
  <DailyListTopic type="topic_not_done_quiz" query={useFetchTopicNotDoneQuiz()} />
);
