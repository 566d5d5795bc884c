import { expect, test } from 'vitest';

import { AT_REST, moved, zoomed } from './zoom';

const room = { x: 400, y: 800 };

test('enlarges around the fingers and never shows what lies beside the picture', () => {
  const twice = zoomed(room, AT_REST, 2, { x: 100, y: -50 });
  expect(twice).toEqual({ scale: 2, x: -100, y: 50 });
  expect(moved(room, twice, { x: -1000, y: 1000 })).toEqual({ scale: 2, x: -200, y: 400 });
  const back = zoomed(room, twice, 0.1, { x: 0, y: 0 });
  expect([back.scale, back.x + 0, back.y + 0]).toEqual([1, 0, 0]);
});
