import { afterEach, expect, test, vi } from 'vitest';

import { clampedStart, nextStart, startChoices, startSpan } from './startTimes';

afterEach(() => void vi.unstubAllEnvs());

/** January 2027; the 4th is a Monday. */
const at = (day: number, hours: number, minutes: number, seconds = 0) =>
  +new Date(2027, 0, day, hours, minutes, seconds);

test.each([
  ['the next five minutes', at(4, 10, 7, 42), at(4, 10, 10)],
  ['the minute that has begun', at(4, 10, 10, 42), at(4, 10, 10)],
  ['this moment', at(4, 10, 5), at(4, 10, 5)],
  ['midnight', at(4, 23, 56), at(5, 0, 0)],
])('a room can start at %s', (_, now, start) => expect(nextStart(now)).toBe(start));

const span = startSpan(at(4, 22, 7));

test('a room starts within a week', () => {
  expect(span).toEqual({ first: at(4, 22, 10), last: at(11, 22, 5) });
  expect(clampedStart(span, at(4, 21, 0))).toBe(span.first);
});

const texts = (choices: { text: string; disabled?: boolean }[]) =>
  choices.filter(({ disabled }) => !disabled).map(({ text }) => text);

test('each choice leads to a start that there is', () => {
  const today = startChoices(span, at(4, 22, 30));
  expect(texts(today.days)).toHaveLength(8);
  expect(texts(today.hours)).toEqual(['10 PM', '11 PM']);
  expect(texts(today.minutes)).toEqual(['10', '15', '20', '25', '30', '35', '40', '45', '50', '55']);
  expect(+(today.days[1]?.day ?? 0)).toBe(at(5, 22, 30));
  expect(+(today.days[7]?.day ?? 0)).toBe(span.last);

  const tomorrow = startChoices(span, at(5, 9, 5));
  expect(texts(tomorrow.hours)).toHaveLength(24);
  expect(+(tomorrow.days[0]?.day ?? 0)).toBe(span.first);

  const last = startChoices(span, span.last);
  expect(texts(last.minutes)).toEqual(['00', '05']);
  expect(texts(last.hours).at(-1)).toBe('10 PM');
});

test.each([
  ['go back', '2026-10-31T16:00Z', '2026-11-01T05:30Z', ['12 AM', '1 AM EDT', '1 AM EST', '2 AM'], 25],
  ['go forward', '2027-03-13T16:00Z', '2027-03-14T06:30Z', ['12 AM', '1 AM', '3 AM', '4 AM'], 23],
])('in the night the clocks %s each hour stands there as often as it comes', (_, now, chosen, first, count) => {
  vi.stubEnv('TZ', 'America/New_York');
  const { hours } = startChoices(startSpan(Date.parse(now)), Date.parse(chosen));
  expect(hours.map(({ text, detail }) => `${text} ${detail}`.trim()).slice(0, 4)).toEqual(first);
  expect(hours).toHaveLength(count);
  // Each is an hour after the one before, at the same minute, and the chosen one is the second.
  expect(hours.map(({ day }) => +day)).toEqual(hours.map((__, place) => Date.parse(chosen) + (place - 1) * 3_600_000));
  expect(hours.findIndex(({ isChosen }) => isChosen)).toBe(1);
});
