import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { RoadmapCourse } from '@/core/model/roadmapRecords';

import { sectionsOf } from './sectionsOf';
import { shelvesOf } from './shelvesOf';

type Given = number | [level: number, topic_current: number | null];

/** Courses by their levels, numbered from 1; a studied one says how far the learner is. */
const courses = (...levels: Given[]) =>
  fill(
    [RoadmapCourse],
    levels.map((level, at) => {
      const [user_level, topic_current] = [level].flat();
      return { id: at + 1, user_level, topic_current };
    }),
  );

/** As "own2201: 1 2". */
const listed = (sections: ReturnType<typeof sectionsOf>) =>
  sections.map(({ kind, level, courses: own }) => `${kind}${level}: ${own.map(({ id }) => id).join(' ')}`);

test.each<[string, number | undefined, Given[], string[]]>([
  ['first the own level', 2201, [3001, 2201, 2250, 2001], ['own2201: 2 3', 'other2001: 4', 'other3001: 1']],
  ['other levels of one block stay apart', 2001, [2250, 2201], ['other2201: 2', 'other2250: 1']],
  ['the studied course stands there twice', 2201, [2201, [2201, 3]], ['ongoing2201: 2', 'own2201: 1 2']],
  [
    'only one is studied',
    2201,
    [
      [2001, null],
      [2201, 3],
    ],
    ['ongoing2001: 1', 'own2201: 2', 'other2001: 1'],
  ],
  ['both levels below the first are one', -2, [-1, 0], ['own-1: 1', 'other0: 2']],
  ['without a level no course is at the own one', undefined, [2001], ['other2001: 1']],
  ['no course, no section', 2201, [], []],
])('%s', (_, level, given, wanted) => expect(listed(sectionsOf(courses(...given), level))).toEqual(wanted));

test.each([
  [1, ['ongoing', 'own', 'other', 'other', 'other', 'other']],
  [3, ['ongoing', 'own other', 'other', 'other other']],
])('with %d cards side by side small levels share a shelf', (columns, wanted) => {
  const sections = sectionsOf(courses([2201, 0], 2401, 2601, 2601, 2601, 2601, 2801, 3001, 3001), 2201);
  expect(shelvesOf(sections, columns).map((shelf) => shelf.map(({ kind }) => kind).join(' '))).toEqual(wanted);
});
