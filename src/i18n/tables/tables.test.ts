import { describe, expect, it } from 'vitest';

import { en } from './en';
import { th } from './th';
import { vi } from './vi';

type Key = keyof typeof en;

const keys = Object.keys(en) as Key[];

/** Sorted, because another language may name things in another order. */
const marks = (text: string, pattern: RegExp): string[] => [...text.matchAll(pattern)].map(([mark]) => mark).sort();

/** Thai sets these two apart by other means than bold. */
const NOT_BOLD_IN_THAI: readonly Key[] = ['relation.blockNoticeSubtitle', 'room.restricted_noise_subtitle'];

describe.each([
  ['Vietnamese', vi, [] as readonly Key[]],
  ['Thai', th, NOT_BOLD_IN_THAI],
])('%s table', (_name, table, notBold) => {
  it.each([
    ['placeholders', /{{.*?}}/g, []],
    ['links', /\]\(.*?\)/g, []],
    ['bold marks', /\*\*/g, notBold],
  ])('keeps the %s of the English texts', (_what, pattern, exempt) => {
    const differing = keys.filter(
      (key) => !exempt.includes(key) && marks(table[key], pattern).join() !== marks(en[key], pattern).join(),
    );
    expect(differing).toEqual([]);
  });

  it('breaks the line wherever English does', () => {
    const lines = (text: string) => text.split('\n').length;
    expect(keys.filter((key) => lines(table[key]) < lines(en[key]))).toEqual([]);
  });
});

it('leaves no text empty that a screen shows', () => {
  const empty = keys.filter((key) => [en, vi, th].some((table) => table[key].trim() === ''));
  expect(empty).toEqual(['payment.teacher_tutor']);
});
