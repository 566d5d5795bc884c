import { expect, test } from 'vitest';

import { clampedStart, nextStart, startChoices, startSpan } from './startTimes';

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
