import { afterEach, expect, test, vi } from 'vitest';

import { files } from './index';

afterEach(() => void vi.unstubAllGlobals());

/** A reply that promises four bytes. */
function answer(bytes: number, end: (reply: ReadableStreamDefaultController) => void) {
  const body = new ReadableStream({
    start(reply) {
      reply.enqueue(new Uint8Array(bytes));
      end(reply);
    },
  });
  vi.stubGlobal('fetch', async () => new Response(body, { headers: { 'content-length': '4' } }));
}

/** A browser's cache with room enough. */
function roomy() {
  const kept = new Map<string, Response>();
  const cache = {
    match: async (key: string) => kept.get(key),
    put: async (key: string, file: Response) => void kept.set(key, file),
  };
  return { open: async () => cache };
}

test.each<[string, number, (reply: ReadableStreamDefaultController) => void]>([
  ['is cut off', 2, (reply) => reply.error(new Error('Cut off'))],
  ['ends too early', 2, (reply) => reply.close()],
  ['is empty', 0, (reply) => reply.close()],
])('a reply that %s leaves no file', async (name, bytes, end) => {
  vi.stubGlobal('caches', roomy());
  answer(bytes, end);
  await expect(files.download('https://videos/a.mp4', name, vi.fn())).rejects.toThrow();
  expect(await files.has(name)).toBe(false);
  await expect(files.addressOf(name)).rejects.toThrow();
});

const full = { match: async () => undefined, put: () => Promise.reject(new Error('Full')) };

test.each([
  ['keeps it', roomy()],
  ['keeps nothing', undefined],
  ['refuses to', { open: () => Promise.reject(new Error('Private')) }],
  ['is full', { open: async () => full }],
])('a whole file can be played where the browser %s', async (name, caches) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('caches', caches);
  const tell = vi.fn();
  answer(4, (reply) => reply.close());
  await files.download('https://videos/a.mp4', name, tell);
  expect(await files.has(name)).toBe(true);
  expect(await files.addressOf(name)).toMatch(/^blob:/);
  expect(tell.mock.calls.flat().at(-1)).toBe(1);
});
