import { expect, test } from 'vitest';

import type { RoadmapTopic } from '@/core/model/roadmapRecords';

import { wayOf } from './wayOf';

const FREE = { topic_schedule_registrations: [] } as unknown as RoadmapTopic;
const BOOKED = { topic_schedule_registrations: [{}] } as unknown as RoadmapTopic;

test.each([
  ['join_talk_now', ['now', 'now', 'now'], [undefined, { ask: 'current' }, undefined]],
  ['register', ['later', 'later', 'later'], [undefined, undefined, { ask: 'next' }]],
  ['replay', [{ ask: 'done' }, { ask: 'done' }, { ask: 'done' }], [{ ask: 'done' }, { ask: 'done' }, { ask: 'done' }]],
] as const)('"%s" on a done, a current and a coming topic leads to %j, booked to %j', (action, free, booked) => {
  const ways = (topic: RoadmapTopic) =>
    (['done', 'current', 'next'] as const).map((status) => wayOf(action, { status, topic }));
  expect(ways(FREE)).toEqual(free);
  expect(ways(BOOKED)).toEqual(booked);
});
