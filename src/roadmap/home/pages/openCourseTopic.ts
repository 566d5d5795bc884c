import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import { pictureOf } from '@/daily';
import { $router } from '@/shell/router';

/** Opens a topic of a course, with its picture there at once. */
export function openCourseTopic(roadmap: RoadmapInfo, topicIndex: number): void {
  const topic = roadmap.topics[topicIndex];
  if (!topic) return;
  const { topic_id: id, topic_hashtag_id: topicHashtagID, dropdown_buttons: button = [] } = topic;
  $router.push('TopicDetailScreen', {
    id,
    type: 'roadmap',
    topic,
    topicIndex,
    button,
    isTomorrow: button.some(({ action }) => action === 'register'),
    requestParams: { topicId: id, roadmap, topicHashtagID, hashtagId: roadmap.hashtag_id },
    preloadTopicImage: pictureOf(topic, 512),
  });
}
