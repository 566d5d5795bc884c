/*
 * Checks how stickers are cut into rows and which package counts as being in view. One set of
 * rows, three columns wide, serves both tests.
 */
import { expect, test } from 'vitest';

import { sectionAt, stickerRows } from './stickerRows';

const pack = (name: string, ...ids: number[]) => ({
  name,
  image_url: '',
  emotions: ids.map((id) => ({ id, image_url: `${id}.png` })),
});

const rows = stickerRows([pack('Cats', 1, 2, 3, 4), pack('Coming soon'), pack('Dogs', 1, 5, 6)], 3);

test('every package begins a row of its own, and an empty one leaves the others their places', () => {
  expect(rows.map(({ section, stickers }) => [section, ...stickers.map(({ id }) => id)])).toEqual([
    [0, 1, 2, 3],
    [0, 4],
    [2, 1, 5, 6],
  ]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(3);
});

// At 100 a row, the middles lie at 50, 150 and 250, so 150 still belongs to section 0; 1000 is
// past them all and falls back to the last row.
test.each([
  [0, 0],
  [50, 0],
  [150, 0],
  [151, 2],
  [1000, 2],
])('scrolled by %i the package in view is number %i', (past, section) => {
  expect(sectionAt(rows, past, () => 100)).toBe(section);
});
