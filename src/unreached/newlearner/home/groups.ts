import type { HashtagInfo, TopicItem, UIBlock } from '@/core/model/topicRecords';

/** A hashtag with its topics. */
export interface TopicGroup {
  hashtag: HashtagInfo;
  topics: TopicItem[];
}

/** The hashtags that the blocks of one type name. */
export const hashtagsOf = (
  blocks: readonly UIBlock[],
  type: string,
  config: 'topic_trial_config' | 'specific_hashtags_config',
): HashtagInfo[] => blocks.flatMap((block) => (block.type === type ? (block[config]?.hashtags_info ?? []) : []));

/** The highest number comes first. A hashtag without topics has no group. */
export const inOrder = (groups: readonly TopicGroup[]): TopicGroup[] =>
  groups.filter(({ topics }) => topics.length > 0).sort((a, b) => b.hashtag.order - a.hashtag.order);
