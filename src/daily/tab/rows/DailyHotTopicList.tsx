import { useDaily } from '../feed';
import { DailyListHashtagTopic } from './DailyListHashtagTopic';

/** What everybody talks about. */
export function DailyHotTopicList() {
  const block = useDaily().dailyUIBlock.find(({ type }) => type === 'hot_topics');
  const hashtag = block?.specific_hashtags_config?.hashtags_info[0];
  return hashtag && <DailyListHashtagTopic data={hashtag} isHotTopic />;
}
