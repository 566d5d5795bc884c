import { expect, test } from 'vitest';

import { areNamesComplete, englishNameProblem, fullNameProblem } from './names';

test.each([
  ['', undefined, false],
  ['Li', 'profile.error.valid_english_name', false],
  ['L1', 'profile.error.valid_english_name', false],
  ['Linh', undefined, true],
  ['Linh Anh', 'profile.error.valid_space_english_name', false],
  ['Linh1', 'profile.error.valid_space_english_name', false],
  ['Ánh', 'profile.error.valid_space_english_name', false],
])('the English name "%s"', (name, problem, isComplete) => {
  expect([englishNameProblem(name), areNamesComplete('Nguyễn Linh', name)]).toEqual([problem, isComplete]);
});

test.each([
  ['', undefined, false],
  ['An', 'profile.error.valid_fullname', false],
  ['Ánh', undefined, true],
])('the full name "%s"', (name, problem, isComplete) => {
  expect([fullNameProblem(name), areNamesComplete(name, 'Anh')]).toEqual([problem, isComplete]);
});
