import { expect, it } from 'vitest';

import { levelState, pictureSize } from './levelState';

it.each([
  [2001, 2201, 'passed'],
  [2201, 2201, 'current'],
  [2301, 2201, 'ahead'],
  [2201, 2210, 'current'],
  [2201, 2211, 'passed'],
  [2001, undefined, 'unknown'],
  [2001, 0, 'unknown'],
  [3601, -2, 'current'],
  [2001, -1, 'ahead'],
])('shows level %s to a learner at %s as %s', (level, own, state) => {
  expect(levelState(level, own)).toBe(state);
});

it('draws the current level large, by its place on the road', () => {
  const sizes = [0, 1, 2, 3, 4, 5, 6].map((index) => pictureSize('current', index));
  expect(sizes).toEqual([300, 280, 260, 250, 220, 250, 250]);
  expect(pictureSize('passed', 0)).toBe(140);
});
