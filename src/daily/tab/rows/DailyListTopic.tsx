import type { TopicItem } from '@/core/model/topicRecords';

import { TopicRow } from './TopicRow';

const TITLES = { topic_suggest: 'daily.topicYouMayLike', topic_not_done_quiz: 'daily.notDoneQuiz' } as const;

/** A list of topics that the service has chosen for this learner. */
export const DailyListTopic = ({ data, type }: { data: readonly TopicItem[]; type: keyof typeof TITLES }) => (
  <TopicRow topics={data} title={{ tx: TITLES[type] }} showQuiz={type === 'topic_not_done_quiz'} />
);
