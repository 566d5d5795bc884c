import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { RoadmapInfo } from '@/core/model/roadmapRecords';

import { currentPlace, rowsOf } from './rowsOf';

const ANY = [{ action: 'register', is_enable: true }];

/** Topics by their stages; more of a topic by its position. */
function course(stages: [stage: number, name: string][], ofTopics: number[], more: object = {}, topics: object = {}) {
  return fill(RoadmapInfo, {
    id: 7,
    stages: stages.map(([stage, name]) => ({ stage, name })),
    topics: ofTopics.map((stage, at) => ({
      topic_id: at + 50,
      stage,
      dropdown_buttons: ANY,
      ...(topics as Record<number, object>)[at],
    })),
    ...more,
  })!;
}

/** As "A* 0 1" for a stage with its band and objectives, followed by its topics. */
const listed = (roadmap: RoadmapInfo) =>
  rowsOf(roadmap)
    .flatMap((row) => {
      if (row.kind === 'topic') return row.index;
      if (row.kind === 'progress') return [];
      return row.kind === 'header' ? `${row.stage.name}${row.stage.stage}` : row.kind;
    })
    .join(' ');

const states = (roadmap: RoadmapInfo) => rowsOf(roadmap).flatMap((row) => (row.kind === 'topic' ? row.status : []));

const A = [1, 'A'];
const B = [2, 'B'];

test.each([
  ['a stage without topics has no band', [A, B, [3, 'C']], [1, 1, 3], {}, 'A1 0 1 C3 2'],
  ['stages of one name are one', [A, B, [3, 'A']], [1, 2, 3], {}, 'A1 0 2 B2 1'],
  ['the lowest stage takes what belongs to none', [[-1, 'X'], B, A], [1, 2, 9, 0], {}, 'A1 0 2 3 B2 1'],
  ['a course without stages has no bands', [], [0, 0], {}, '0 1'],
  ['a test comes in place of the next level', [A], [1], { skip_level_info: {}, next_roadmap: {} }, 'A1 0 skip_level'],
  ['the next level comes last', [A], [1], { next_roadmap: {} }, 'A1 0 next_level'],
] as const)('%s', (_, stages, topics, more, wanted) =>
  expect(listed(course(stages as never, [...topics], more))).toBe(wanted),
);

const LOCKED = { dropdown_buttons: [] };
const TAKEN = { room_id: 'r' };

test.each([
  ['a lesson further on is done once it was taken', 2, { 4: TAKEN }, 'done done current next done next'],
  ['a current one that was taken is done', 2, { 2: TAKEN }, 'done done done next next next'],
  ['locked ones are still to come', 2, { 0: LOCKED, 2: LOCKED }, 'next done next next next next'],
  ['not told about its actions, it is open', 1, { 1: { dropdown_buttons: null } }, 'done current next next next next'],
  ['at the end all are done', 6, {}, 'done done done done done done'],
] as const)('%s', (_, current_step, topics, wanted) =>
  expect(states(course([[1, 'A']], [1, 1, 1, 1, 1, 1], { current_step }, topics)).join(' ')).toBe(wanted),
);

test.each([
  [0, { index: 0, viewPosition: 0 }],
  [4, { index: 6, viewPosition: 0.5 }],
  [6, { index: 8, viewPosition: 0 }],
  [9, { index: 0, viewPosition: 0 }],
])('with topic %s to take next the list stands there', (current, place) =>
  expect(
    currentPlace(
      rowsOf(
        course(
          [
            [1, 'A'],
            [2, 'B'],
          ],
          [1, 1, 1, 1, 1, 1, 2, 2],
        ),
      ),
      current,
    ),
  ).toEqual(place),
);
