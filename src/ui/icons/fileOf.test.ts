import { expect, test } from 'vitest';

import { fileOf } from './fileOf';
import { iconSizes, pictureSizes } from './sizes';

test('every picture has a file of its own, also where capitals do not count', () => {
  const names = Object.keys({ ...iconSizes, ...pictureSizes });
  expect(new Set(names.map((name) => fileOf(name).toLowerCase())).size).toBe(names.length);
});
