import { expect, test } from 'vitest';

import { canContinue, emailProblem } from './rules';

const entered = { isPhone: true, phone: '912345678', email: '', password: '12345678' };

test.each([
  ['nine digits and eight characters', entered, true],
  ['eight digits', { ...entered, phone: '91234567' }, false],
  ['seven characters', { ...entered, password: '1234567' }, false],
  ['more than the password may have: the hint says so', { ...entered, password: 'x'.repeat(46) }, true],
  ['something like an address', { ...entered, isPhone: false, email: 'a@b' }, true],
  ['no address', { ...entered, isPhone: false, email: 'a.b' }, false],
])('continue: %s', (_, form, expected) => expect(canContinue(form)).toBe(expected));

test.each([
  ['new@tavo.example', true],
  ['new@tavo', false],
  ['new@tavo.e', false],
  ['two words@tavo.example', false],
])('the address %s', (email, isFine) => expect(emailProblem(email) === undefined).toBe(isFine));
