import { expect, it } from 'vitest';

import { cardPicture, iconSize } from './cardPicture';

it('makes pictures smaller on the way, and keeps the rest at one size', () => {
  expect([0, 1, 2, 3, 4, 5, 6].map(iconSize)).toEqual([330, 300, 280, 250, 240, 250, 250]);
});

it.each([
  ['animated', 0, { grayscaleAmount: 0, style: { width: 330, height: 330, marginTop: -60 } }],
  ['animated', 4, { grayscaleAmount: 0, style: { width: 240, height: 240, marginTop: 60 } }],
  ['grayscale', 0, { grayscaleAmount: 1, style: { marginTop: 20 } }],
  [undefined, 1, { grayscaleAmount: 1, style: { marginTop: 60 } }],
] as const)('a card in the state %s at place %s has its picture', (state, index, picture) => {
  expect(cardPicture(index, state)).toEqual(picture);
});
