import type { ScheduledTopic, TopicItem } from '@/core/model/topicRecords';
import { toImageURI } from '@/core/toImageURI';
import { $router, type TopicRequestParams } from '@/shell/router';

type Pictured = Partial<Pick<TopicItem, 'topic_thumb' | 'thumb' | 'topic_image' | 'image'>>;

/** The address of a topic's picture at the width at which it is shown. Lists name it differently. */
export const pictureOf = ({ topic_thumb, thumb, topic_image, image }: Pictured, width: 256 | 512): string =>
  toImageURI(topic_thumb || thumb || '', width) || topic_image || image || '';

/** Where a topic out of a hashtag was found. Most lists have the topic's entry in the hashtag as `id`. */
export const placeOf = ({ topic_id, id, hash_tag_id, topic_hashtag_id }: TopicItem): TopicRequestParams => ({
  topicId: topic_id || id,
  hashtagId: hash_tag_id,
  topicHashtagID: topic_hashtag_id || id,
});

/** The same for a topic of today's or tomorrow's schedule; there `id` is the topic's own. */
export const scheduledPlaceOf = ({ topic_id, id, schedule_id }: ScheduledTopic): TopicRequestParams => ({
  topicId: topic_id || id,
  scheduleId: schedule_id,
});

/** Opens a topic out of a hashtag, with its picture there at once. */
export const openTopic = (topic: TopicItem): void =>
  $router.push('TopicDetailScreen', {
    id: topic.topic_id,
    type: 'hashtag',
    topic,
    button: topic.dropdown_buttons,
    isRestudy: topic.isRestudy,
    requestParams: placeOf(topic),
    preloadTopicImage: pictureOf(topic, 512),
  });

export const openScheduledTopic = (topic: ScheduledTopic, isTomorrow = false): void =>
  $router.push('TopicDetailScreen', {
    id: topic.topic_id || topic.id,
    type: 'daily',
    topic,
    button: topic.dropdown_buttons.length > 0 ? topic.dropdown_buttons : topic.buttons,
    isRestudy: topic.isRestudy,
    isTomorrow,
    requestParams: scheduledPlaceOf(topic),
    preloadTopicImage: pictureOf(topic, 512),
  });
