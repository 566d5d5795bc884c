/*
 * Checks which ids `bookingOf` sends for each way of naming a lesson, one table row per case.
 */
import { expect, test } from 'vitest';

import { bookingOf } from './bookingOf';

const mod = { id: 5, name: 'Maria' };

// `toEqual` ignores undefined properties, so a row lists just the ids that are set. With
// `scheduleId` 9 the topic 41 must vanish, and `hashtagID` 3 must win over `topicHashtagID` 7.
test.each([
  ['a topic', { topicID: 41 }, { topic_id: 41 }],
  ['an entry of the schedule', { topicID: 41, scheduleId: 9 }, { schedule_id: 9 }],
  ['a topic of a hashtag', { topicID: 41, hashtagID: 3, topicHashtagID: 7 }, { topic_id: 41, hash_tag_id: 3 }],
  ['a topic’s entry in a hashtag', { topicID: 41, topicHashtagID: 7 }, { topic_id: 41, hash_tag_id: 7 }],
  ['a step of a course', { topicID: 41, roadmapID: 2 }, { topic_id: 41, roadmap_id: 2 }],
])('%s is booked by its own ids', (_, lesson, ids) =>
  expect(bookingOf({ mod, ...lesson }, 1000)).toEqual({ moderator_id: 5, start_time: 1000, ...ids }),
);
