import { expect, test } from 'vitest';

import { starsOf } from './starsOf';

const DRAWN: Partial<Record<string, string>> = { starfull: '●', starhalf: '◐', starempty: '○' };

test.each([
  [0, '○○○○○'],
  [3.5, '●●●◐○'],
  [4.49, '●●●●○'],
  [5, '●●●●●'],
])('%f points are %s', (rating, stars) =>
  expect(
    starsOf(rating)
      .map((icon) => DRAWN[icon])
      .join(''),
  ).toBe(stars),
);
