import { expect, test } from 'vitest';

import { clearOf } from './clearOf';

const low = { top: 190, bottom: 254 };
const high = { top: 60, bottom: 124 };
const next = { top: 130, bottom: 180 };

test.each([
  ['there is room above the title', [low], 50, 64],
  ['it would cover the title', [high], 50, 124],
  ['it would cover the next one instead', [low, next, high], 50, 254],
  ['it just fits between two', [low, high], 66, 124],
])('news find their place: %s', (_, strips, height, place) => expect(clearOf(strips, 64, height)).toBe(place));
