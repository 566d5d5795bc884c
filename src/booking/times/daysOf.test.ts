import { expect, test } from 'vitest';

import { daysOf } from './daysOf';

const at = (day: number, hours: number, minutes = 0) => new Date(2027, 0, day, hours, minutes).getTime();

test('times that come in any order stand under their days, and there in parts, by the clock of this place', () => {
  const times = [at(7, 9), at(6, 18), at(6, 11, 59), at(8, 23, 40), at(6, 12), at(6, 17, 59), at(6, 0), at(7, 9)];
  expect(daysOf(times)).toEqual([
    {
      start: at(6, 0),
      parts: [
        { name: 'morning', times: [at(6, 0), at(6, 11, 59)] },
        { name: 'afternoon', times: [at(6, 12), at(6, 17, 59)] },
        { name: 'evening', times: [at(6, 18)] },
      ],
    },
    { start: at(7, 0), parts: [{ name: 'morning', times: [at(7, 9)] }] },
    { start: at(8, 0), parts: [{ name: 'evening', times: [at(8, 23, 40)] }] },
  ]);
});
