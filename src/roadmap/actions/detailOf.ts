import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import { pictureOf } from '@/daily';
import type { RootRoutes } from '@/shell/router';

import type { TopicRow } from '../detail/rowsOf';
import { inOrder } from './actionButtons';

/** What a topic's own page has to know of its place in the course. */
export function detailOf({ topic, index }: TopicRow, roadmap: RoadmapInfo): RootRoutes['TopicDetailScreen'] {
  const { topic_id, topic_hashtag_id } = topic;
  const button = inOrder(topic.dropdown_buttons);
  return {
    id: topic_id,
    type: 'roadmap',
    button,
    isTomorrow: button.some(({ action }) => action === 'register'),
    requestParams: { topicId: topic_id, roadmap, topicHashtagID: topic_hashtag_id, hashtagId: roadmap.hashtag_id },
    topicIndex: index,
    preloadTopicImage: pictureOf(topic, 512),
  };
}
