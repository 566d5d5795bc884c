import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => vi.resetModules());

test('what a full browser refuses to keep lasts as long as the page, and a broken value is none', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const kept = new Map([
    ['tavo:access_token', '"old"'],
    ['tavo:broken', '{'],
  ]);
  const setItem = () => {
    throw new DOMException('', 'QuotaExceededError');
  };
  const getItem = (key: string) => kept.get(key) ?? null;
  vi.stubGlobal('window', { localStorage: { getItem, setItem, removeItem: (key: string) => kept.delete(key) } });
  const { driver } = await import('./driver');
  expect([driver.get('access_token'), driver.get('broken')]).toEqual(['old', undefined]);
  driver.set('access_token', 'new');
  expect(driver.get('access_token')).toBe('new');
  driver.remove('access_token');
  expect(driver.get('access_token')).toBeUndefined();
  vi.unstubAllGlobals();
});
