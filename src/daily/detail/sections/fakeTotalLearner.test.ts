import { expect, test } from 'vitest';

import { fakeTotalLearner } from './fakeTotalLearner';

test.each([
  [0, ''],
  [999, '999'],
  [1000, '1.0K'],
  [12_345, '12.3K'],
])('%i learners are told as "%s"', (count, text) => expect(fakeTotalLearner(count)).toBe(text));
