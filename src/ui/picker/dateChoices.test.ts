import { afterEach, expect, test } from 'vitest';

import { appChangeLanguage } from '@/i18n';

import { days, months, turned, weekdays, years } from './dateChoices';

const today = new Date(2027, 2, 10);
const shown = (year: number, month: number, day: number) => ({ day: new Date(year, month - 1, day), isChosen: true, today });
afterEach(() => appChangeLanguage('en'));

test.each([
  ['a month without this day', shown(2001, 3, 31), -1, new Date(2001, 1, 28)],
  ['a year without this day', shown(2004, 2, 29), -12, new Date(2003, 1, 28)],
  ['what has yet to come', shown(2027, 2, 28), 1, today],
])('turned to %s, the nearest day before counts', (_, from, months, day) => expect(turned(from, months)).toEqual(day));

test('nothing that has yet to come can be chosen', () => {
  const open = (choices: ReturnType<typeof days>) => choices.filter((choice) => choice && !choice.disabled).length;
  expect([years(shown(2027, 3, 10))[0]?.text, open(months(shown(2027, 3, 10))), open(days(shown(2027, 3, 10)))]).toEqual(
    ['2027', 3, 10],
  );
  expect([open(months(shown(2026, 3, 10))), open(days(shown(2026, 3, 10)))]).toEqual([12, 31]);
});

test.each([
  ['en', 'Sa'],
  ['vi', 'Th 7'],
  ['th', 'ส.'],
] as const)('in "%s" each day stands under its weekday', async (language, saturday) => {
  await appChangeLanguage(language);
  // The 1st of September 2001 was a Saturday.
  const place = days(shown(2001, 9, 30)).findIndex((choice) => choice?.text === '1');
  expect(weekdays()[place]).toBe(saturday);
});
