import { afterEach, expect, test, vi } from 'vitest';

import { inTurn } from './inTurn';

afterEach(() => void vi.unstubAllGlobals());

test('a frozen tab holds the others up only for so long, and takes nobody’s turn when it wakes', async () => {
  const done: string[] = [];
  let wake = () => {};
  const frozen = inTurn(() => new Promise((resolve) => (wake = resolve)), 50);
  let finish = () => {};
  const next = inTurn(async () => {
    done.push('next');
    await new Promise<void>((resolve) => (finish = resolve));
  }, 50);
  await vi.waitFor(() => expect(done).toEqual(['next']));
  const last = inTurn(async () => void done.push('last'), 10_000);
  wake();
  await frozen;
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(done).toEqual(['next']);
  finish();
  await Promise.all([next, last]);
  expect(done).toEqual(['next', 'last']);
});

test.each([
  ['has no locks', {}],
  ['refuses them', { locks: { request: () => Promise.reject(new DOMException('', 'SecurityError')) } }],
])('a browser that %s does the work all the same', async (_, browser) => {
  vi.stubGlobal('navigator', browser);
  const work = vi.fn(async () => undefined);
  await inTurn(work, 50);
  expect(work).toHaveBeenCalledOnce();
  await expect(inTurn(() => Promise.reject(new Error('No.')), 50)).rejects.toThrow('No.');
});
