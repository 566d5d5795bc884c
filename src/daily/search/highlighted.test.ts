import { expect, test } from 'vitest';

import { highlighted } from './highlighted';

test.each([
  ['work', 'Saying no at work', 'Saying no at [work]'],
  ['wo', 'Working WOMEN', '[Wo]rking [WO]MEN'],
  ['c++ (a', 'Why C++ (and c)?', 'Why [C++ (a]nd c)?'],
  ['.', 'No. 1', 'No[.] 1'],
  ['đường', 'Hỏi Đường', 'Hỏi [Đường]'],
  ['', 'Sleep', 'Sleep'],
])('"%s" stands out in "%s"', (query, title, marked) => {
  const pieces = highlighted(title, query);
  expect(pieces.map(({ text, isMatch }) => (isMatch ? `[${text}]` : text)).join('')).toBe(marked);
});
