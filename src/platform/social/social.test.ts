import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { localService } from '../serviceAddress';
import { social } from './index';

const OWN = localService;
const popup = { closed: false, close: vi.fn(), focus: vi.fn() };
const page = new EventTarget();

const say = (origin: string, source: object, identityToken: string) =>
  page.dispatchEvent(Object.assign(new Event('message'), { origin, source, data: { identityToken } }));

beforeEach(() => {
  vi.useFakeTimers();
  popup.closed = false;
  vi.stubGlobal('window', Object.assign(page, { open: vi.fn(() => popup as object | null) }));
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('takes the account from the window that it opened, and from nobody else', async () => {
  const token = social.signIn('google', '');
  say('http://elsewhere.example', popup, 'a stranger');
  say(OWN, {}, 'another window');
  say(OWN, popup, 'trang');
  expect(await token).toBe('trang');
  expect(popup.close).toHaveBeenCalled();
});

it('brings a window that has slipped behind the page forward again, while it waits for the choice', async () => {
  const token = social.signIn('google', '');
  page.dispatchEvent(new Event('pointerup'));
  expect(popup.focus).toHaveBeenCalledTimes(1);
  say(OWN, popup, 'trang');
  await token;
  page.dispatchEvent(new Event('pointerup'));
  expect(popup.focus).toHaveBeenCalledTimes(1);
});

it('gives nothing when the learner closes the window, and says so when the browser opens none', async () => {
  const token = social.signIn('fb', '');
  popup.closed = true;
  await vi.advanceTimersByTimeAsync(1000);
  expect(await token).toBeUndefined();
  vi.mocked(window.open).mockReturnValue(null);
  await expect(social.signIn('fb', '')).rejects.toThrow('blocked');
});
