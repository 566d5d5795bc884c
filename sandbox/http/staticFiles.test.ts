import { mkdtemp, mkdir, rm, writeFile } from 'node:fs/promises';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { afterAll, beforeAll, expect, it } from 'vitest';

import { startService } from '../service.ts';
import type { Service } from '../service.ts';

let service: Service;
let folder: string;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'tavo-'));
  const appDir = join(folder, 'app');
  await mkdir(appDir);
  await writeFile(join(folder, 'secret.txt'), 'secret');
  await writeFile(join(appDir, 'index.html'), `<title>App</title>${' '.repeat(2000)}`);
  await writeFile(join(appDir, 'entry-0123456789abcdef0123456789abcdef.js'), 'run();');
  await writeFile(join(appDir, 'face.0123456789abcdef0123456789abcdef.ttf'), 'font');
  await writeFile(join(appDir, 'hello.mp3'), 'sound');
  service = await startService({ port: 0, appDir, quiet: true });
});
afterAll(async () => {
  await service.close();
  await rm(folder, { recursive: true });
});

/** Sends the path as it is written; `fetch` would tidy it up. */
const rawStatus = (path: string) =>
  new Promise<number | undefined>((done, fail) => {
    request({ port: service.port, path }, (reply) => done(reply.resume().statusCode))
      .on('error', fail)
      .end();
  });

it('page paths open the app, compressed and never kept', async () => {
  const page = await fetch(`${service.url}/community-rooms/7`);
  expect(await page.text()).toContain('<title>App</title>');
  expect(page.headers.get('content-encoding')).toMatch(/br|gzip/);
  expect(page.headers.get('cache-control')).toBe('no-cache');
});

it('hashed files but scripts are kept for good, missing files are not the app', async () => {
  const kept = async (file: string) => (await fetch(`${service.url}/${file}`)).headers.get('cache-control');
  expect(await kept('entry-0123456789abcdef0123456789abcdef.js')).toBe('no-cache');
  expect(await kept('face.0123456789abcdef0123456789abcdef.ttf')).toContain('immutable');
  expect((await fetch(`${service.url}/gone.js`)).status).toBe(404);
});

it('a part of a sound can be asked for', async () => {
  const part = await fetch(`${service.url}/hello.mp3`, { headers: { range: 'bytes=1-2' } });
  expect([part.status, await part.text()]).toEqual([206, 'ou']);
});

it.each(['/../secret.txt', '/%2e%2e/secret.txt', '/..%2fsecret.txt', '/%E0%A4%A'])('%s leads nowhere', async (path) => {
  expect(await rawStatus(path)).toBeGreaterThanOrEqual(400);
});
