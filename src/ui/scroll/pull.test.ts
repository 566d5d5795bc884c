import { expect, test } from 'vitest';

import { pulledByWheel, type WheelPull } from './pull';

const turn = (steps: [deltaY: number, time: number, isAtTop: boolean][]) =>
  steps.reduce<WheelPull | undefined>((before, step) => pulledByWheel(before, ...step), undefined)?.distance;

test('a wheel pulls only when its turn began at the top', () => {
  expect(
    turn([
      [-100, 0, true],
      [-100, 50, true],
    ]),
  ).toBe(200);
  expect(
    turn([
      [-100, 0, false],
      [-100, 50, true],
      [-100, 100, true],
    ]),
  ).toBe(0);
  expect(
    turn([
      [-100, 0, false],
      [-100, 50, true],
      [-100, 1000, true],
    ]),
  ).toBe(100);
});
