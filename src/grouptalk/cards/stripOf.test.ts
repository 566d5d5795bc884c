import { expect, test } from 'vitest';

import { stripOf } from './stripOf';

const people = ([from, to]: readonly [number, number]) =>
  Array.from({ length: to - from + 1 }, (_, at) => ({ userId: from + at, name: '', avatar: `${from + at}.svg` }));

test.each([
  ['nobody', [0, -1], [0, -1], [], undefined],
  ['speakers, then listeners, each once', [1, 3], [3, 4], [1, 2, 3, 4], undefined],
  ['six: the number has no picture', [1, 4], [5, 6], [1, 2, 3, 4, 5], { count: 1 }],
  ['seven: the last one lies behind it', [1, 2], [3, 7], [1, 2, 3, 4, 5], { count: 2, avatar: '7.svg' }],
  ['a crowd', [1, 2], [3, 200], [1, 2, 3, 4, 5], { count: 99, avatar: '7.svg' }],
] as const)('%s', (_, speakers, audiences, shown, rest) => {
  const strip = stripOf({ speakers: people(speakers), audiences: people(audiences) });
  expect(strip.members.map(({ userId }) => userId)).toEqual(shown);
  expect(strip.rest).toEqual(rest);
});
