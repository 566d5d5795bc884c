/*
 * Only the first equals sign divides, and without one the whole condition counts.
 */
import { expect, test } from 'vitest';

import { positionOf } from './positionOf';

test.each([
  ['position=home', 'home'],
  ['position=a=b', 'a=b'],
  ['home', 'home'],
  ['', ''],
])('"%s" names the position "%s"', (condition, position) => expect(positionOf(condition)).toBe(position));
