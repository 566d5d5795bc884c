import { expect, test } from 'vitest';

import { lessonOf, roomRequest } from './lesson';

test.each([
  ['its own parameter', { topicId: 7, topic: { topic_id: 8, id: 9 } }, 7],
  ['the record’s topic', { topic: { topic_id: 8, id: 9 } }, 8],
  ['a record of a schedule', { topic: { id: 9 } }, 9],
])('the topic is that of %s', (_, params, topicId) => expect(lessonOf(params)).toMatchObject({ topicId }));

test.each([
  ['a schedule, whatever the hashtag', { scheduleId: 3, hashtagID: 5 }, { schedule_id: 3 }, undefined],
  ['a hashtag', { hashtagID: 5 }, { topic_hash_tag_id: 5 }, 5],
  ['a topic’s entry in a hashtag', { hashtagID: 5, topicHashtagID: 6 }, { topic_hash_tag_id: 6 }, 6],
  ['nowhere', { topicId: 7, topicHashtagID: 0 }, { topic_hash_tag_id: 0 }, undefined],
])('a lesson from %s is asked for by its entry there', (_, params, entry, hashtagId) => {
  const [fields, hashtag] = roomRequest(lessonOf(params), 1);
  expect(fields).toEqual({ moderator_id: 1, role: 'user', ...entry });
  expect(hashtag).toBe(hashtagId);
});
