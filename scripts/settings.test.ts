import { globSync, readFileSync } from 'node:fs';

import { expect, test } from 'vitest';

const settingsIn = (text: string): string[] => text.match(/EXPO_PUBLIC_\w+/g) ?? [];

test('whoever makes a build finds each of its settings in .env', () => {
  const files = ['app.config.ts', ...globSync('src/**/*.{ts,tsx}')];
  const used = new Set(files.flatMap((file) => settingsIn(readFileSync(file, 'utf8'))));
  const named = settingsIn(readFileSync('.env', 'utf8'));
  // `npm start` sets this one for itself.
  expect([...used].filter((name) => !named.includes(name))).toEqual(['EXPO_PUBLIC_WORKBENCH']);
});
