import { expect, test } from 'vitest';

import { countrySections, defaultPhoneCode } from './countries';

const country = (code: string, name: string, phone: string) => ({ code, name, phone, emoji: '' });
const countries = [
  country('VN', 'Vietnam', '+84'),
  country('TH', 'Thailand', '+66'),
  country('VA', 'vatican City', '+379'),
  country('AU', 'Australia', '+61'),
];
const found = (search: string) =>
  countrySections(countries, search).map(({ title, data }) => [title, ...data.map(({ code }) => code)]);

test.each([
  [
    '',
    [
      ['A', 'AU'],
      ['T', 'TH'],
      ['V', 'VN', 'VA'],
    ],
  ],
  ['LAND', [['T', 'TH']]],
  [
    '+6',
    [
      ['A', 'AU'],
      ['T', 'TH'],
    ],
  ],
  ['vn', [['V', 'VN']]],
  ['nowhere', []],
])('searching for "%s"', (search, sections) => expect(found(search)).toEqual(sections));

test('the default code is that of the region, or empty', () => {
  expect(defaultPhoneCode(countries, 'TH')).toBe('+66');
  expect(defaultPhoneCode(countries, 'FR')).toBe('');
});
