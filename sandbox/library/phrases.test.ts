/*
 * Holds the phrase table against the source code of the service, then tries phraseIn with a
 * filled-in name, with English and with an unknown text.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { expect, it } from 'vitest';

import { PHRASES, phraseIn } from './phrases.ts';

const SERVICE = join(import.meta.dirname, '..');

it('every phrase is one that the service says, and has its words in all languages', () => {
  // phrases.ts is left out, or each phrase would find itself. Every ${...} becomes {}, so that a
  // template string reads like the English cell of its row.
  const code = globSync('**/*.ts', { cwd: SERVICE, exclude: ['library/phrases.ts', '**/*.test.ts'] })
    .map((file) => readFileSync(join(SERVICE, file), 'utf8'))
    .join('\n')
    .replaceAll(/\$\{[^}]+\}/g, '{}');
  // One Thai letter is enough to pass, but a cell left in English fails.
  expect(PHRASES.filter(({ en, vi, th }) => !en || !vi || !/\p{Script=Thai}/u.test(th))).toEqual([]);
  expect(PHRASES.map(({ en }) => en).filter((en) => !code.includes(en))).toEqual([]);
});

it('a name or an amount stays as it is', () => {
  const busy = 'Maria $1 is not free right now. Please choose another teacher.';
  expect(phraseIn('vi', busy)).toBe('Maria $1 hiện đang bận. Vui lòng chọn giáo viên khác.');
  expect(phraseIn('en', busy)).toBe(busy);
  expect(phraseIn('th', 'Nobody has put this into other words.')).toBe('Nobody has put this into other words.');
});
