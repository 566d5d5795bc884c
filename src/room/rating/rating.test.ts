/*
 * Checks the rules behind the rating page without rendering it: face, reasons and toggling.
 */
import { expect, it } from 'vitest';

import { toggled } from '@/core/toggled';

import { faceOf, reasonsFor } from './rating';

it('has a face for every score', () => {
  expect([0, 1, 2, 3, 4, 5].map(faceOf)).toEqual([
    'ratenone',
    'ratebad',
    'ratebad',
    'ratethree',
    'rategood',
    'rategood',
  ]);
});

it('offers the reasons of all groups with the score', () => {
  const group = (score: number, ...ids: number[]) => ({ score, comments: ids.map((id) => ({ id, content: '' })) });
  // Two groups carry the score 5, so their reasons must come out joined, in the order of the
  // catalogue.
  const catalogue = [group(5, 2, 1), group(4, 3), group(5, 4)];
  expect(reasonsFor(catalogue, 5).map(({ id }) => id)).toEqual([2, 1, 4]);
  expect(reasonsFor(catalogue, 1)).toEqual([]);
});

it('keeps the chosen reasons in the order in which they were chosen', () => {
  // The second 1 takes the first one away, which leaves 3 and 2.
  expect([3, 1, 2, 1].reduce<number[]>(toggled, [])).toEqual([3, 2]);
});
