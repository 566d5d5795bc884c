import { expect, test } from 'vitest';

import { moneyText, regexPhoneNumber, regextEmail, truncateText, validateName, validatePhoneNumber } from '.';

const matches = (pattern: RegExp) => (text: string) => text.search(pattern) === 0;

test.each([
  [validateName, ['abc', 'Linh2026x'], ['ab', 'abcdefghij', 'a bc', 'Hoà', 'abc\n', '']],
  [
    validatePhoneNumber,
    ['0912345678', '+84912345678', '01212345678', 'Call 0912345678 now', '84 0912345678.'],
    ['0412345678', '09123456789', '0912345678a', '912345678', '01312345678'],
  ],
  [
    matches(regexPhoneNumber),
    ['0961234567', '+84321234567', '0561234567'],
    ['0951234567', '0311234567', '0961234567 ', '09612345678', '84961234567'],
  ],
  [matches(regextEmail), ['a.b+c@mail.example'], ['write to a@b.example', 'a@b', 'a@b.c', 'a b@c.example']],
])('%s', (check, right, wrong) => {
  expect(right.filter((text) => !check(text))).toEqual([]);
  expect(wrong.filter((text) => check(text))).toEqual([]);
});

test('the phone check stays quick on long digits', () => {
  const start = performance.now();
  validatePhoneNumber(`${'08'.repeat(20_000)}x`);
  expect(performance.now() - start).toBeLessThan(200);
});

test('a text is cut only when it is too long, and never within an emoji', () => {
  const cut = ['12345', '123456', '1234😀'].map((text) => truncateText(text, 5));
  expect(cut).toEqual(['12345', '12345...', '1234...']);
});

test('money reads as in Vietnam, whatever the currency', () => {
  const amounts: [number, string][] = [
    [150_000, 'VND'],
    [12.5, 'USD'],
    [5, ''],
    [5, 'Lessons'],
  ];
  expect(amounts.map(([amount, currency]) => moneyText(amount, currency)?.replace('\u00a0', ' '))).toEqual([
    '150.000 ₫',
    '12,50 US$',
    '5',
    '5 Lessons',
  ]);
});
