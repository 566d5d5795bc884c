import { expect, test } from 'vitest';

import { wordSize } from './wordSize';

test.each([
  ['luggage', 280, 32],
  ["the straw that broke the camel's back", 280, 32],
  ['internationalisation', 280, 22],
  ['self-congratulatory', 280, 32],
  ['internationalisation', 650, 32],
  // Beyond that it breaks, and can still be read.
  ['pneumonoultramicroscopicsilicovolcanoconiosis', 280, 18],
  ['', 280, 32],
])('"%s" in %i points', (word, width, size) => expect(wordSize(word, width)).toBe(size));
