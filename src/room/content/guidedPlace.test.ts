import { expect, test } from 'vitest';

import { guidedPlace } from './guidedPlace';

test.each([
  ['outline', 13, 2],
  ['outline', 99, undefined],
  ['outline', undefined, undefined],
  ['vocab', 13, 1],
])('the teacher selects %s %s: the learner sees question %s', (selectionType, selectionId, place) => {
  const outlines = [11, 12, 13].map((id) => ({ id }));
  expect(guidedPlace(outlines, { id: '', selectionType, selectionId }, 1)).toBe(place);
});
