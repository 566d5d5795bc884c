import { expect, test } from 'vitest';

import { escapeMarkdown, parseMarkdown } from './markdown';

test('reads paragraphs, line breaks, bold runs and links', () => {
  expect(parseMarkdown('Hello **Linh**,\n  read [our **terms**](/legal).\n\nBye')).toEqual([
    [
      { text: 'Hello ' },
      { text: 'Linh', isBold: true },
      { text: ',\nread ' },
      { text: 'our terms', address: '/legal' },
      { text: '.' },
    ],
    [{ text: 'Bye' }],
  ]);
});

test.each(['2 ** 3', 'a [b] c', '**', 'open **end', '[x](two words)'])('leaves %s as written', (source) => {
  expect(parseMarkdown(source)).toEqual([[{ text: source }]]);
});

test.each(['**', 'A*', '[win](https://x.example)', '\\', 'a ** b **'])(
  'a typed "%s" stays text, also in a bold run',
  (typed) => {
    expect(parseMarkdown(`Block **${escapeMarkdown(typed)}**`)).toEqual([
      [{ text: 'Block ' }, { text: typed, isBold: true }],
    ]);
  },
);
