import { useFetchTopicSuggest } from '@/core/queries/dailyQueries';

import { DailyListTopic } from './DailyListTopic';

/** Topics that the learner may like. */
export const DailySuggestTopicList = () => <DailyListTopic type="topic_suggest" query={useFetchTopicSuggest()} />;
