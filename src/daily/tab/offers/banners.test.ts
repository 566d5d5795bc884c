import { expect, test } from 'vitest';

import { pagesOf, proportionsOf } from './banners';

const banner = (width: number, height: number) => ({ image: { url: '', width, height } });

test.each([
  ['none yet', [], 2],
  ['of unknown size', [banner(0, 0)], 2],
  ['flat ones', [banner(1200, 480), banner(900, 300)], 2.5],
  ['one that is higher', [banner(1200, 480), banner(400, 400)], 2],
])('the frame of banners, %s', (_, banners, expected) => expect(proportionsOf(banners)).toBe(expected));

test.each([
  [
    [1, 2, 3],
    2,
    [
      [1, 2],
      [2, 3],
    ],
  ],
  [[1, 2, 3], 1, [[1], [2], [3]]],
  [[1], 2, [[1]]],
  [[], 2, []],
])('%j fill pages of %d', (items, perPage, pages) => expect(pagesOf<number>(items, perPage)).toEqual(pages));
