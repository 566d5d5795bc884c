import { expect, test, vi } from 'vitest';

import { referralPolicy } from './referralPolicy';

const item = (country: string, value: unknown, key = 'USER_REFERRAL_POLICY') => ({
  key,
  country,
  value: typeof value === 'string' ? value : JSON.stringify(value),
});
const entry = (content: string) => ({ content, description: '' });

const items = [
  item('TH', [entry('th')]),
  item('B4', entry('abroad')),
  item('VN', [entry('vn 1'), null, entry('vn 2')]),
  item('VN', '{broken'),
  item('VN', null),
  item('VN', entry('vn 3')),
  item('VN', entry('something else'), 'ABOUT_TAVO'),
];

test.each([
  ['VN', ['vn 1', 'vn 2', 'vn 3']],
  ['TH', ['th']],
  ['US', ['abroad']],
  [undefined, ['abroad']],
])('who lives in %s reads %s', (country, shown) => {
  vi.spyOn(console, 'error').mockReturnValue();
  expect(referralPolicy(items, country).map(({ content }) => content)).toEqual(shown);
});
