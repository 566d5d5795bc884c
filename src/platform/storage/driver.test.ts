import { afterEach, beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => {
  vi.resetModules();
  vi.spyOn(console, 'warn').mockReturnValue();
});
afterEach(() => void vi.unstubAllGlobals());

const refuse = () => {
  throw new DOMException('', 'SecurityError');
};

/** A browser that holds values from an earlier time, and does what it does in its own way. */
async function openIn(ways: Partial<Storage>) {
  const kept = new Map([
    ['tavo:access_token', '"old"'],
    ['tavo:broken', '{'],
  ]);
  const localStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => kept.set(key, text),
    removeItem: (key: string) => kept.delete(key),
    ...ways,
  };
  vi.stubGlobal('window', { localStorage });
  return (await import('./driver')).driver;
}

test.each([
  ['is full', { setItem: refuse }, 'old'],
  ['takes values and forgets them', { setItem: () => undefined }, 'old'],
  ['removes nothing', { removeItem: refuse }, 'old'],
  ['refuses to read', { getItem: refuse }, undefined],
  ['refuses everything', { getItem: refuse, setItem: refuse, removeItem: refuse }, undefined],
])('in a browser that %s all works for as long as the page is open', async (_what, ways, atFirst) => {
  const driver = await openIn(ways);
  expect([driver.get('access_token'), driver.get('broken')]).toEqual([atFirst, undefined]);
  driver.set('access_token', 'new');
  expect(driver.get('access_token')).toBe('new');
  driver.remove('access_token');
  expect(driver.get('access_token')).toBeUndefined();
});
