import { expect, test } from 'vitest';

import { positionOf } from './positionOf';
import { timeOf } from './timeOf';

test.each([
  ['position=home', 'home'],
  ['position=a=b', 'a=b'],
  ['home', 'home'],
  ['', ''],
])('"%s" names the position "%s"', (condition, position) => expect(positionOf(condition)).toBe(position));

test.each([[undefined], [{ start_at: 1_800_000_000, end_at: 0 }]])('%j has no time yet', (lesson) =>
  expect(timeOf(lesson)).toBe(''),
);
