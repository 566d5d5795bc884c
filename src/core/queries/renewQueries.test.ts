import { QueryObserver } from '@tanstack/react-query';
import { afterEach, expect, test, vi } from 'vitest';

import { later } from '../testing/later';
import { clearQueries } from './clearQueries';
import { queryClient } from './queryClient';
import { renewQueries } from './renewQueries';

vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));

const KEY = ['Home'];

/** A page that shows an answer. Each question waits in `asked` for the test. */
function open() {
  const asked: ReturnType<typeof later<string>>[] = [];
  const queryFn = () => {
    const answer = later<string>();
    asked.push(answer);
    return answer.promise;
  };
  const page = new QueryObserver(queryClient, { queryKey: [...KEY, 'today'], queryFn, staleTime: Infinity });
  return { asked, close: page.subscribe(() => undefined), shown: () => page.getCurrentResult().data };
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => queryClient.clear());

test.each([
  ['the first answer', []],
  ['another one', ['before']],
])('news that overtake %s are not undone by it, and whoever waited for it waits for them', async (_, before) => {
  const { asked, close, shown } = open();
  const waiting: Promise<void>[] = [];
  for (const answer of before) {
    asked.shift()?.give(answer);
    await vi.waitFor(() => expect(shown()).toBe(answer));
    waiting.push(renewQueries(KEY));
  }
  waiting.push(renewQueries(KEY));
  const [older, newer] = asked;
  newer?.give('newer');
  await Promise.all(waiting);
  expect(shown()).toBe('newer');
  older?.give('older');
  await settle();
  expect(shown()).toBe('newer');
  close();
});

test('news that are refused leave what is there, and whoever waits for them is told', async () => {
  const { asked, close, shown } = open();
  asked[0]?.give('before');
  await vi.waitFor(() => expect(shown()).toBe('before'));
  const renewed = renewQueries(KEY, { throwOnError: true });
  asked[1]?.refuse(new Error('Not now'));
  await expect(renewed).rejects.toThrow('Not now');
  expect(shown()).toBe('before');
  close();
});

test('what one learner has asked for never reaches the next', async () => {
  const first = open();
  first.close();
  clearQueries();
  const next = open();
  first.asked[0]?.give('theirs');
  await settle();
  expect(next.shown()).toBeUndefined();
  next.asked[0]?.give('mine');
  await vi.waitFor(() => expect(next.shown()).toBe('mine'));
  next.close();
});
