/*
 * Checks day labels and lesson hours against a fixed noon, in English unless a test changes the
 * language.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { appChangeLanguage } from '@/i18n';

import { dateFormat, dayFormat, dayFormatDaily, timeOf } from './labels';

const at = (day: number, hours = 12) => new Date(2027, 0, day, hours).getTime();

// A Wednesday.
beforeEach(() => void vi.useFakeTimers({ now: at(6), toFake: ['Date'] }));
// The language outlives a test: without the reset, English labels expected after the Vietnamese
// test would fail.
afterEach(async () => {
  vi.useRealTimers();
  await appChangeLanguage('en');
});

// This week runs from Sunday the 3rd to Saturday the 9th, so the 2nd and the 10th get dates.
test.each([
  ['earlier today', at(6, 1), 'Today'],
  ['the first minute of tomorrow', at(7, 0), 'Tomorrow'],
  ['later in the week', at(8), 'Fri'],
  ['yesterday', at(5), 'Tue'],
  ['after the week has ended', at(10), '10/01/2027'],
  ['last Saturday', at(2), '02/01/2027'],
])('a day label says of %s what a learner would', (_, moment, label) => expect(dayFormat(moment)).toBe(label));

test('names of days follow the language, plain dates have none', async () => {
  await appChangeLanguage('vi');
  expect([dayFormat(at(6)), dayFormat(at(8)), dateFormat(at(8), 'EEE')]).toEqual(['Hôm nay', 'Thứ 6', 'Thứ 6']);
  expect(dayFormatDaily(at(6))).toBe('06/01/2027');
});

// An absent time counts as 0, and a single 0 is enough for an empty text.
test.each([{}, { start_at: at(7) / 1000, end_at: 0 }])('%j has no time yet', (lesson) =>
  expect(timeOf(lesson)).toBe(''),
);
