import type { TopicItem } from '@/core/model/topicRecords';

import { CardRow } from './CardRow';
import { DailyTopicItem } from './DailyTopicItem';
import type { RowTitleProps } from './RowTitle';
import { useDailyTopicItemSize } from './useDailyTopicItemSize';

interface TopicRowProps {
  topics: readonly TopicItem[];
  title: RowTitleProps;
  showNumber?: boolean;
  showQuiz?: boolean;
}

const keyOf = ({ topic_id, id }: TopicItem) => `${topic_id}_${id}`;

/** Topics side by side under a title. Without topics there is nothing. */
export function TopicRow({ topics, title, showNumber, showQuiz }: TopicRowProps) {
  const size = useDailyTopicItemSize();
  const card = ({ item, index }: { item: TopicItem; index: number }) => (
    <DailyTopicItem item={item} index={index} showNumber={showNumber} showQuiz={showQuiz} />
  );
  if (topics.length === 0) return null;
  return <CardRow title={title} size={size} data={topics} keyExtractor={keyOf} renderItem={card} />;
}
