import { expect, test } from 'vitest';

import { contentFits } from './useAutoPreset';

test.each([
  [919, {}, true],
  [920, {}, false],
  [949, { point: 50 }, true],
  [950, { point: 50 }, false],
  [499, { percent: 0.5 }, true],
])('content %s high in a view of 1000 with %o fits: %s', (content, threshold, fits) => {
  expect(contentFits(content, 1000, threshold)).toBe(fits);
});
