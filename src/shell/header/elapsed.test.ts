import { expect, test } from 'vitest';

import { elapsed } from './elapsed';

test.each([
  [-5, '00:00'],
  [65, '01:05'],
  [3599.9, '59:59'],
  [3725, '01:02:05'],
  [90_061, '01:01:01'],
])('%d seconds show as %s', (seconds, text) => expect(elapsed(seconds * 1000)).toBe(text));
