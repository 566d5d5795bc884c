import { expect, test } from 'vitest';

import type { RoadmapInfo } from '@/core/model/roadmapRecords';

import { questionOf, stepToConfirm } from './stepToConfirm';

const free = { topic_schedule_registrations: [] };
const booked = { topic_schedule_registrations: [{}] };

/** The learner has come to the third topic; the last two are alike but for a booking. */
const roadmap = { current_step: 2, topics: [free, booked, free, booked, free] } as unknown as RoadmapInfo;
const atBooked = { ...roadmap, current_step: 3 };

test.each([
  ['studied', roadmap, 0, 'common.action_studied_title'],
  ['studied and booked again', roadmap, 1, 'common.action_restudied_mes'],
  ['the current one', roadmap, 2, undefined],
  ['the current one, booked', atBooked, 3, 'common.action_restudied_mes'],
  ['booked ahead', roadmap, 3, 'common.action_schedule_title'],
  ['still to come', roadmap, 4, undefined],
  ['none of the course', roadmap, undefined, undefined],
])('a lesson of a course that is %s', (_, course, index, message) => {
  const step = stepToConfirm(course, index);
  expect(step && questionOf(step).message).toBe(message);
});
