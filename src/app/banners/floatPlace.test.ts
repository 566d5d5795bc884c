import { expect, test } from 'vitest';

import { restingPlace } from './floatPlace';

const screen = { width: 390, height: 844 };

test.each([
  ['the near side', { x: -140, y: -300 }, { x: 0, y: -300 }],
  ['the far side', { x: -150, y: -300 }, { x: -290, y: -300 }],
  ['off its starting height', { x: 0, y: 0 }, { x: 0, y: -80 }],
  ['below the top', { x: 0, y: -800 }, { x: 0, y: -644 }],
  ['above the bottom', { x: 0, y: 300 }, { x: 0, y: 80 }],
])('the button rests at %s', (_, from, to) => expect(restingPlace(from, screen)).toEqual(to));
