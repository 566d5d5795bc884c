import { expect, test } from 'vitest';

import { fitSize } from './fitSize';

test.each([
  [100, 100, 100, 50],
  [400, 400, 400, 200],
  [50, undefined, 50, 25],
  [undefined, 50, 100, 50],
  [undefined, undefined, 200, 100],
])('200 by 100 within %s by %s is drawn at %s by %s', (maxWidth, maxHeight, width, height) => {
  expect(fitSize({ width: 200, height: 100 }, maxWidth, maxHeight)).toEqual({ width, height });
});

test('takes no room before the natural size is known', () => {
  expect(fitSize({ width: 0, height: 0 }, 100, 100)).toEqual({ width: 0, height: 0 });
});
