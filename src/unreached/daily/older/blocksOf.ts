import type { UIBlock } from '@/core/model/topicRecords';

const TODAY = 'topic_talking_mod_with_one_user';
const TOMORROW = 'topic_up_coming';
const OTHER_LEVELS = 'topic_diff_level';
const HASHTAGS = 'hash_tag';

const TOPICS = [TODAY, TOMORROW, OTHER_LEVELS];

/**
 * The service's blocks in this tab's own order: teachers above the topics, hashtags among them, other levels below. Who
 * has no level yet tries the topics of any.
 */
export function blocksOf(served: readonly UIBlock[], isTest: boolean): UIBlock[] {
  const blocks = served.filter(({ type }) => type !== HASHTAGS);
  const hasHashtags = blocks.length < served.length;
  const placeAfter = (...types: string[]) => blocks.findLastIndex(({ type }) => types.includes(type)) + 1;
  const afterTopics = placeAfter(TODAY, TOMORROW) || blocks.length - 1;
  const afterTomorrow = placeAfter(TOMORROW);
  const first = served.findIndex(({ type }) => type === HASHTAGS || TOPICS.includes(type));

  // All places are those from before the first of these came in.
  blocks.splice(afterTopics, 0, { type: isTest ? 'topic_test_level' : OTHER_LEVELS });
  blocks.splice(first < 0 ? 1 : first, 0, { type: 'suggest_mod' });
  if (hasHashtags && afterTomorrow > 0) blocks.splice(afterTomorrow, 0, { type: HASHTAGS });
  return blocks.filter(({ type }) => type !== 'topic_on_going' && !(isTest && TOPICS.includes(type)));
}
