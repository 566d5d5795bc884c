import { afterEach, expect, test } from 'vitest';

import { appChangeLanguage } from '@/i18n';

import { datePages, type ShownDay, turned, weekdays } from './dateChoices';

const today = new Date(2027, 2, 10);
const shown = (year: number, month: number, day: number): ShownDay => ({
  day: new Date(year, month - 1, day),
  isChosen: true,
  today,
});
afterEach(() => appChangeLanguage('en'));

test.each([
  ['a month without this day', shown(2001, 3, 31), -1, new Date(2001, 1, 28)],
  ['a year without this day', shown(2004, 2, 29), -12, new Date(2003, 1, 28)],
  ['what has yet to come', shown(2027, 2, 28), 1, today],
])('turned to %s, the nearest day before counts', (_, from, months, day) => expect(turned(from, months)).toEqual(day));

test.each([
  ['1998 – 2027', '2027', 30, 3, 10],
  ['1998 – 2027', '1998', 30, 12, 31],
  ['1968 – 1997', '1997', 30, 12, 31],
])('of "%s" and %s nothing can be chosen that has yet to come', (years, year, ...counts) => {
  const from = shown(Number(year), 3, 10);
  const open = (page: keyof typeof datePages) =>
    datePages[page].choices(from).filter((choice) => choice && !choice.disabled);
  expect([datePages.year.title(from), datePages.month.title(from)]).toEqual([years, year]);
  expect([open('year').length, open('month').length, open('day').length]).toEqual(counts);
});

test.each([
  ['en', 'Sa'],
  ['vi', 'Th 7'],
  ['th', 'ส.'],
] as const)('in "%s" each day stands under its weekday', async (language, saturday) => {
  await appChangeLanguage(language);
  // The 1st of September 2001 was a Saturday.
  const place = datePages.day.choices(shown(2001, 9, 30)).findIndex((choice) => choice?.text === '1');
  expect(weekdays()[place]).toBe(saturday);
});
