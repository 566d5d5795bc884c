/*
 * Checks which rows come out of blocks, known topics and the learner's choice. Each case is
 * compared in a short written form, such as "today 1,2" for a row with two topics, so that order,
 * grouping and category are seen at once. Every case also checks that no two rows share a key.
 */
import { expect, test } from 'vitest';

import type { ScheduledTopic } from '@/core/model/topicRecords';

import { rowsOf } from './rowsOf';

/**
 * Ids count from 1 in each list: topics(3, 2, 3) has the ids 1, 2, 3. The same id therefore stands
 * in several lists, and only the category tells them apart.
 */
const topics = (...levels: number[]) => levels.map((level, index) => ({ id: index + 1, level }) as ScheduledTopic);

const TODAY = 'topic_talking_mod_with_one_user';
const NONE = { today: [], tomorrow: [], diffLevel: [] };
const SOME = { ...NONE, today: topics(1, 1, 1), tomorrow: topics(1, 3), diffLevel: topics(3, 2, 3) };
/**
 * Leaves the ids 2 and 3, so a case shows whether rows came from the few others or from the whole
 * diffLevel.
 */
const others = SOME.diffLevel.slice(1);

// With level 3 the ids 1 and 3 of diffLevel and the id 2 of tomorrow remain.
test.each([
  {
    what: 'topics stand below their titles, side by side where there is room',
    types: ['progress', TODAY, 'topic_up_coming', 'topic_diff_level'],
    known: SOME,
    choice: { others, columns: 2 },
    shown: [
      'progress',
      ...[TODAY, 'today 1,2', 'today 3'],
      ...['topic_up_coming', 'tomorrow 1,2'],
      ...['topic_diff_level', 'diffLevel 2,3', 'see_all'],
    ],
  },
  {
    what: 'a title without topics is left out, the way to all levels stays',
    types: ['progress', TODAY, 'topic_up_coming', 'topic_diff_level'],
    known: NONE,
    choice: { others: [], columns: 1 },
    shown: ['progress', 'see_all'],
  },
  {
    what: 'one level is looked at, today and tomorrow',
    types: ['topic_test_level', 'banner', 'banner'],
    known: SOME,
    choice: { others, level: 3, columns: 1 },
    shown: [
      ...['topic_test_level', 'testLevel 1', 'testLevel 3'],
      ...['topic_up_coming_level', 'tomorrow 2'],
      ...['banner', 'banner'],
    ],
  },
  {
    what: 'nothing is said of tomorrow where the level has no topics then',
    types: ['topic_test_level'],
    known: SOME,
    choice: { others, level: 2, columns: 1 },
    shown: ['topic_test_level', 'testLevel 2'],
  },
])('$what', ({ types, known, choice, shown }) => {
  const blocks = types.map((type) => ({ type }));
  const rows = rowsOf(blocks, known, choice);
  // An array within a template is joined by commas, hence "1,2".
  const look = rows.map((row) => (row.topics ? `${row.category} ${row.topics.map(({ id }) => id)}` : row.type));
  expect(look).toEqual(shown);
  // Two banners in one case make sure that equal types still get different keys.
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});
