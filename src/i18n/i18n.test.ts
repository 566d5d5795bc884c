import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let texts: typeof import('./i18n');
const shown = () => [texts.i18n.language, texts.$t('auth.login')];

beforeEach(async () => {
  vi.resetModules();
  texts = await import('./i18n');
});
afterEach(() => void vi.useRealTimers());

test('what is looked up follows count, options and language', async () => {
  const { $t, appChangeLanguage } = texts;
  const sessions = () => [0, 1, 7, -1].map((count) => $t('book.lesson', { count }));
  expect(sessions()).toEqual(['0 sessions', '1 session', '7 sessions', '1 session']);
  expect($t('profile.friends.no_result_search')).toBe('No results of {{name}} found');
  expect($t('profile.friends.no_result_search', { name: undefined })).toBe('No results of  found');
  await appChangeLanguage('th-TH');
  expect(sessions()).toEqual(['0 บทเรียน', '1 บทเรียน', '7 บทเรียน', '-1 บทเรียน']);
  await appChangeLanguage('VI');
  expect(shown()).toEqual(['en', 'Login']);
});

test('all texts switch together when they have come, and the last choice counts', async () => {
  const { appChangeLanguage, i18n } = texts;
  let comeLetters = () => {};
  i18n.fetchLetters = (language) =>
    language === 'vi' ? new Promise((resolve) => (comeLetters = resolve)) : Promise.resolve();
  const first = appChangeLanguage('vi');
  expect(shown()).toEqual(['en', 'Login']);
  await appChangeLanguage('th');
  comeLetters();
  await first;
  expect(shown()).toEqual(['th', 'เข้าสู่ระบบ']);
  // By now these are at hand.
  void appChangeLanguage('vi');
  expect(shown()).toEqual(['vi', 'Đăng nhập']);
});

test('without a network the old texts stay until the new ones can be had', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  const { appChangeLanguage, resources } = texts;
  const fetching = vi.spyOn(resources.vi, 'translation').mockRejectedValueOnce(new Error('offline'));
  const switched = appChangeLanguage('vi');
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toEqual(['en', 'Login']);
  await vi.runAllTimersAsync();
  await switched;
  expect(fetching).toHaveBeenCalledTimes(2);
  expect(shown()).toEqual(['vi', 'Đăng nhập']);
});

test('texts that were fetched for a choice show within the call', async () => {
  await texts.fetchAllTexts();
  void texts.appChangeLanguage('vi');
  expect(shown()).toEqual(['vi', 'Đăng nhập']);
});
