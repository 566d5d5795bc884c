import { expect, test } from 'vitest';

import { movedTo, slotsOf, timesBeside } from './slots';

const at = (day: number, hours: number) => new Date(2027, 2, day, hours).getTime();

const slots = slotsOf([at(6, 9), at(5, 10), at(5, 8), at(6, 10)]);

test('days and times stand in the order of the service', () =>
  expect([...slots]).toEqual([
    ['06/03', [at(6, 9), at(6, 10)]],
    ['05/03', [at(5, 10), at(5, 8)]],
  ]));

test.each([
  ['the same time there', at(6, 10), '05/03', at(5, 10)],
  ['the first one there if it has no such time', at(6, 9), '05/03', at(5, 10)],
  ['the first one there if none was chosen', undefined, '05/03', at(5, 10)],
  ['itself on its own day', at(5, 8), '05/03', at(5, 8)],
])('another day leads from a time to %s', (_, time, day, expected) => expect(movedTo(slots, day, time)).toBe(expected));

test('the times offered are those of the chosen day, else of the first one', () => {
  expect(timesBeside(slots, at(5, 8))).toEqual([at(5, 10), at(5, 8)]);
  expect(timesBeside(slots, undefined)).toEqual([at(6, 9), at(6, 10)]);
  expect(timesBeside(slotsOf([]), undefined)).toEqual([]);
});
