import { expect, test } from 'vitest';

import { textParts } from './textParts';

/** Links in brackets, with where they lead if they say something else. */
const marked = (text: string) =>
  textParts(text)
    .map(({ text: words, address }) => {
      if (!address) return words;
      return words === address ? `[${words}]` : `[${words} -> ${address}]`;
    })
    .join('');

test.each([
  ['Hello', 'Hello'],
  ['Look: https://tavo.example/a?b=1#c.', 'Look: [https://tavo.example/a?b=1#c].'],
  ['(www.tavo.example/a_(b)), ok?', '([www.tavo.example/a_(b) -> https://www.tavo.example/a_(b)]), ok?'],
  ['https://a.example\nHTTPS://b.example/', '[https://a.example]\n[HTTPS://b.example/]'],
  ['“https://vi.example/học-tiếng-anh”', '“[https://vi.example/học-tiếng-anh]”'],
  ['www. or https:// or javascript://x or awww.so.cute', 'www. or https:// or javascript://x or awww.so.cute'],
  ['0961234567', '[0961234567 -> tel:0961234567]'],
  ['Call 0961234567', 'Call 0961234567'],
  ['linh@tavo.example', '[linh@tavo.example -> mailto:linh@tavo.example]'],
  ['Write to linh@tavo.example', 'Write to linh@tavo.example'],
])('%s', (text, expected) => {
  // Twice: a pattern may remember where it stopped.
  expect([marked(text), marked(text)]).toEqual([expected, expected]);
});

test('a long address without an end keeps nobody waiting', () => {
  const start = performance.now();
  textParts(`https://a.example/${')'.repeat(50_000)}`);
  textParts('www.'.repeat(20_000));
  expect(performance.now() - start).toBeLessThan(200);
});
