/*
 * Two tables drive these checks: one for the topic of a class by level, kind of teacher and
 * language, the other for the names of the levels offered to an audience.
 */
import { expect, test } from 'vitest';

import { levelsFor } from './levelsFor';
import { topicInfoOf } from './roomDemoInfos';

// An empty language matches no key, so the second row ends at the topic under "other".
test.each([
  ['beginner', true, 'vi', '64edb403e0a8ddeeeb0d910c', 'Greetings'],
  ['beginner', true, '', '64edb421ca2535c91c020043', 'Greetings'],
  ['starter', false, 'en', '64edb421ca2535c91c020044', 'What animal is it?'],
  ['mover', false, 'vi', '64edb4c00e08fe15ab0603ae', 'Where did you go on your last vacation?'],
] as const)('the %s class (native: %s) in "%s" has its topic', (level, isNative, language, topicID, topicTitle) =>
  expect(topicInfoOf(level, isNative, language)).toEqual({ topicID, topicTitle }),
);

test.each([
  [10000, 'Starters, Movers'],
  [10001, 'Starters, Movers'],
  [15000, 'Beginner, Pre-Intermediate'],
  [undefined, 'Beginner, Pre-Intermediate'],
])('audience %s is offered %s', (audience, names) =>
  expect(
    levelsFor(audience)
      .map(({ name }) => name)
      .join(', '),
  ).toBe(names),
);
