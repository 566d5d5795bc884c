import { expect, test } from 'vitest';

import { isPasswordLengthWrong, newPasswordProblem } from './passwords';

const of = (length: number) => 'x'.repeat(length);

test('8 to 45 characters are right, and nothing is said about an empty field', () => {
  expect([0, 7, 8, 45, 46].map((length) => isPasswordLengthWrong(of(length)))).toEqual([
    false,
    true,
    false,
    false,
    true,
  ]);
});

test.each([
  [{ next: '', confirmation: '' }, 'changpass.enter_new_pass'],
  [{ next: of(7), confirmation: of(7) }, 'changpass.invalid_password'],
  [{ next: of(8), confirmation: '' }, 'changpass.enter_confirm_pass'],
  [{ next: of(8), confirmation: of(46) }, 'changpass.invalid_password'],
  [{ next: of(8), confirmation: of(9) }, 'changpass.confirm_pass_not_match'],
  [{ next: of(45), confirmation: of(45) }, undefined],
  [{ old: '', next: '', confirmation: '' }, 'changpass.enter_old_pass'],
  [{ old: of(7), next: of(8), confirmation: of(8) }, 'changpass.invalid_password'],
  [{ old: of(8), next: of(8), confirmation: of(8) }, undefined],
])('a new password %j: %s', (typed, problem) => expect(newPasswordProblem(typed)).toBe(problem));
