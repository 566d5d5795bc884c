import { expect, test } from 'vitest';

import { isComplete } from './rules';

const typed = { isPhone: true, phone: '0900000004', email: '', password: '12345678' };

test.each([
  ['a phone number and eight characters', typed, true],
  ['seven characters', { ...typed, password: '1234567' }, false],
  ['spaces count as typed', { ...typed, password: '  1234  ' }, true],
  ['no phone number', { ...typed, phone: '' }, false],
  ['an address', { ...typed, isPhone: false, email: 'a@b' }, true],
  ['no address', { ...typed, isPhone: false, email: 'a.b' }, false],
])('complete: %s', (_, form, expected) => expect(isComplete(form)).toBe(expected));
