import { expect, test } from 'vitest';

import { reuseParts } from './reuseParts';

const course = () => ({
  id: 1,
  topics: [
    { id: 1, names: ['a'] },
    { id: 2, names: [] as string[] },
  ],
  next: null,
});

test('what says the same stays the same object, whatever has changed beside it', () => {
  const before = course();
  expect(reuseParts(before, course())).toBe(before);

  const news = { ...course(), topics: [...course().topics.slice(0, 1), { id: 2, names: ['b'] }] };
  const after = reuseParts(before, news);
  expect(after).toEqual(news);
  expect(after.topics[0]).toBe(before.topics[0]);
});

test.each<[unknown, unknown]>([
  [[1, 2], [1]],
  [[1], [1, 2]],
  [[], {}],
  [{ a: 1, b: 2 }, { a: 1 }],
  [{ a: undefined }, { b: undefined }],
  [{ a: { b: 1 } }, { a: null }],
  [undefined, [1]],
])('%j becomes %j', (before, after) => expect(reuseParts(before, after)).toStrictEqual(after));
