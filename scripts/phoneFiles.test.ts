import { existsSync, globSync } from 'node:fs';

import { expect, test } from 'vitest';

test('a phone gets its own file: the bundler would take a browser’s .ts before a .native.tsx', () => {
  const files = globSync('src/**/*.{native,android,ios}.tsx');
  expect(files).not.toEqual([]);
  expect(files.filter((file) => existsSync(file.replace(/\.\w+\.tsx$/, '.ts')))).toEqual([]);
});
