/*
 * Checks that only levels above 0 use the topic name passed in.
 */
import { expect, test } from 'vitest';

import { levelText } from './levelText';

test.each([
  [-2, 'Trial'],
  [-1, 'Trial'],
  [0, 'Beginner'],
  [2201, 'Elementary'],
  [undefined, ''],
])('level %s reads "%s"', (level, text) => expect(levelText(level, 'Elementary')).toBe(text));
