import type { TopicDetail } from './topicRecords';

/** A topic's detail in the form of a list's topic, for components that are made for lists. It carries no actions. */
export const transformTopicDetailToTopic = (detail?: Partial<TopicDetail> | null) => ({
  topic_id: detail?.id ?? '',
  buttons: [],
  id: detail?.id ?? '',
  title: detail?.title ?? '',
  thumb: detail?.thumb ?? '',
  image: detail?.image ?? '',
  level: detail?.level,
  square_image: detail?.square_image,
  hash_tags: detail?.hash_tags,
  topic_type: 0,
});
