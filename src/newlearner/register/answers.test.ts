import { expect, test } from 'vitest';

import { toggled } from '@/core/toggled';

import { type Answers, chosenGoals, isNamed, knownAnswers, turnedTo } from './answers';
import { fromAbroad, fromVietnam } from './paths';

const answers: Answers = { name: 'Mai', country: 'TH', audience: 15000, level: 2, goals: [201] };

test.each([
  ['Mai', 'TH', true, true],
  ['Mai123456', 'TH', true, true],
  ['Mai', '', false, true],
  ['Ma', 'TH', false, false],
  ['Mai1234567', 'TH', false, false],
  ['Mai Anh', 'TH', false, false],
  ['Zoë', 'TH', false, false],
  ['', 'TH', false, false],
])('"%s" of "%s" leads on: abroad %s, in Vietnam %s', (name, country, abroad, home) => {
  expect(isNamed(fromAbroad, { ...answers, name, country })).toBe(abroad);
  expect(isNamed(fromVietnam, { ...answers, name, country })).toBe(home);
});

test('the record goes before the device, and gaps stay open', () => {
  const known = { name: 'Mai', nationality: 'TH', audience_type: 10000, temp_level: 3 } as const;
  expect(knownAnswers(known, 'US')).toEqual({ name: 'Mai', country: 'TH', audience: 10000, level: 3 });
  const gaps = { name: null, nationality: null, audience_type: null, temp_level: null };
  expect(knownAnswers(gaps, 'US')).toEqual({ name: '', country: 'US', audience: 0, level: undefined });
});

test.each([
  ['to the goals', 3, { level: 2, goals: [201] }],
  ['to the level', 2, { level: 2, goals: undefined }],
  ['past the level', 1, { level: undefined, goals: undefined }],
])('back %s', (_, step, expected) => {
  expect(turnedTo(fromVietnam, { step: 3, answers }, step)).toEqual({ step, answers: { ...answers, ...expected } });
});

test('goals of the record are found by code, in its order, until the learner chooses', () => {
  const offered = [
    { id: 301, code: 'work' },
    { id: 302, code: 'exam' },
  ];
  const saved = [{ code: 'exam' }, { code: 'fun' }, { code: 'work' }];
  expect(chosenGoals(undefined, saved, offered)).toEqual([302, 301]);
  expect(chosenGoals([], saved, offered)).toEqual([]);
  expect(toggled(toggled([302, 301], 302), 302)).toEqual([301, 302]);
});
