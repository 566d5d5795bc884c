/*
 * Checks levelState case by case. Levels are rounded up to tens: 2201 and 2210 both give 221 and
 * match, while 2211 gives 222, so 2201 is passed.
 */
import { expect, it } from 'vitest';

import { levelState } from './levelState';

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
