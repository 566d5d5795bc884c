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

test('half a file never counts as there; a whole one plays though the browser refuses to keep it', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const full = { match: async () => undefined, put: () => Promise.reject(new Error()) };
  vi.stubGlobal('caches', { open: async () => full });
  const tell = vi.fn();
  answer(2, (reply) => reply.error(new Error('Cut off')));
  await expect(files.download('https://videos/a.mp4', 'a.mp4', tell)).rejects.toThrow('Cut off');
  expect(await files.has('a.mp4')).toBe(false);
  await expect(files.addressOf('a.mp4')).rejects.toThrow();

  answer(4, (reply) => reply.close());
  await files.download('https://videos/a.mp4', 'a.mp4', tell);
  expect(await files.has('a.mp4')).toBe(true);
  expect(await files.addressOf('a.mp4')).toMatch(/^blob:/);
  expect(tell.mock.calls.flat().at(-1)).toBe(1);
});
