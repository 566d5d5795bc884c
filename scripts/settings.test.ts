import { once } from 'node:events';
import { globSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { expect, test } from 'vitest';

import { findsService, missingHost } from './lib/hosts.mjs';

const settingsIn = (text: string): string[] => text.match(/EXPO_PUBLIC_\w+/g) ?? [];

test('whoever makes a build finds each of its settings in .env', () => {
  const files = ['app.config.ts', ...globSync('src/**/*.{ts,tsx}')];
  const used = new Set(files.flatMap((file) => settingsIn(readFileSync(file, 'utf8'))));
  const named = settingsIn(readFileSync('.env', 'utf8'));
  // `npm start` sets this one for itself.
  expect([...used].filter((name) => !named.includes(name))).toEqual(['EXPO_PUBLIC_WORKBENCH']);
});

const HTTPS = 'EXPO_PUBLIC_API_URL=https://tavo.example';

test.each<[options: string, files: Record<string, string>, missing?: string]>([
  ['--variant release', {}, 'EXPO_PUBLIC_API_URL'],
  ['--variant=stagingRelease', { '.env.local': 'EXPO_PUBLIC_API_URL=http://tavo.example' }, 'EXPO_PUBLIC_API_URL'],
  ['--variant release', { '.env': HTTPS, '.env.local': 'EXPO_PUBLIC_CHANNEL=staging' }, 'EXPO_PUBLIC_API_URL_STAGING'],
  ['--variant release', { '.env.production': HTTPS }],
  ['--variant debugOptimized', {}],
  ['--device Pixel', {}],
])('an Android build can reach its service, or the setting for it is named: %s, %o', (options, files, missing) => {
  const folder = mkdtempSync(join(tmpdir(), 'tavo-'));
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);
  expect(missingHost(folder, options.split(' '), {})).toBe(missing);
  rmSync(folder, { recursive: true });
});

test('a build without hosts needs a local service that answers at the address it was given', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tavo-'));
  const finds = (name: string, address: string) => findsService(folder, [], { [name]: address });
  const service = createServer((_, reply) => reply.end()).listen(0, '127.0.0.1');
  await once(service, 'listening');
  const address = `http://127.0.0.1:${(service.address() as AddressInfo).port}`;
  expect(await findsService(folder, [], {})).toBe(false);
  expect(await finds('EXPO_PUBLIC_LOCAL_SERVICE', address)).toBe(true);
  service.close();
  service.closeAllConnections();
  expect(await finds('EXPO_PUBLIC_LOCAL_SERVICE', address)).toBe(false);
  expect(await finds('EXPO_PUBLIC_API_URL', 'https://tavo.example')).toBe(true);
  rmSync(folder, { recursive: true });
});
