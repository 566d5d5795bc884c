import { expect, test } from 'vitest';

import { linesOf } from './linesOf';

test.each([
  ['a round fruit', ['a round fruit']],
  [' a round fruit \r\n - An apple a day - or two. \nmore', ['a round fruit', 'An apple a day - or two.']],
  ['\n-', []],
])('%j', (sent, lines) => expect(linesOf(sent)).toEqual(lines));
