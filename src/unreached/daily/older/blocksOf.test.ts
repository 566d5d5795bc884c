/*
 * Checks the order that blocksOf gives, looking at the block types alone. Each case names the
 * served types, whether the learner is still without a level, and the types expected in their
 * final order.
 */
import { expect, test } from 'vitest';

import { blocksOf } from './blocksOf';

const TODAY = 'topic_talking_mod_with_one_user';

// In the first case places are counted without the hashtags: other levels go in at 3, then
// teachers at 1. That moves tomorrow's topics from 2 to 3, so hashtags put in at 3 land right
// before them.
test.each([
  [
    'hashtags stand among the topics, other levels below them',
    ['progress', TODAY, 'topic_up_coming', 'hash_tag', 'banner'],
    false,
    ['progress', 'suggest_mod', TODAY, 'hash_tag', 'topic_up_coming', 'topic_diff_level', 'banner'],
  ],
  [
    'without topics of tomorrow there are no hashtags',
    ['hash_tag', 'progress', TODAY, 'banner'],
    false,
    ['suggest_mod', 'progress', TODAY, 'topic_diff_level', 'banner'],
  ],
  [
    'without any topics the levels come before the last block',
    ['progress', 'topic_on_going', 'banner'],
    false,
    ['progress', 'suggest_mod', 'topic_diff_level', 'banner'],
  ],
  [
    'without a level there are the topics of any',
    ['alert', TODAY, 'topic_up_coming', 'topic_diff_level', 'banner'],
    true,
    ['alert', 'suggest_mod', 'topic_test_level', 'banner'],
  ],
  ['a lone block stays last', ['banner'], false, ['topic_diff_level', 'suggest_mod', 'banner']],
])('%s', (_, served, isTest, shown) => {
  const blocks = blocksOf(
    served.map((type) => ({ type })),
    isTest,
  );
  expect(blocks.map(({ type }) => type)).toEqual(shown);
});
