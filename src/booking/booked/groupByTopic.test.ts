import { expect, test } from 'vitest';

import type { RegisteredTopic } from '@/core/model/topicRecords';

import { groupByTopic } from './groupByTopic';

test('lessons stand under their topics, topics in the order of their first lessons', () => {
  const lessons = ['A', 'B', 'A', 'A'].map((title, schedule_id) => ({ id: title.charCodeAt(0), title, schedule_id }));
  const groups = groupByTopic(lessons as RegisteredTopic[]);
  expect(groups.map(({ title, listClass }) => [title, ...listClass.map(({ schedule_id }) => schedule_id)])).toEqual([
    ['A', 0, 2, 3],
    ['B', 1],
  ]);
});
