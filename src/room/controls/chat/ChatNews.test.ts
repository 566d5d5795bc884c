import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { fill } from '@/core/model/blank';
import { ServerChatMessage } from '@/core/model/socialRecords';

import { ChatNews } from './ChatNews';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function follow() {
  const news = new ChatNews();
  const toasts: (string | undefined)[] = [];
  const counts: number[] = [];
  news.newMessage.subscribe((message) => toasts.push(message?.message));
  news.count.subscribe((count) => counts.push(count));
  const say = (text: string) => news.add(fill(ServerChatMessage, { message: text })!);
  return { news, toasts, counts, say };
}

test('a burst is counted in full and drawn a few times, and its first and last message are shown', () => {
  const { toasts, counts, say } = follow();
  for (let number = 1; number <= 1000; number++) say(String(number));
  vi.advanceTimersByTime(4999);
  expect(toasts).toEqual(['1']);
  expect(counts).toEqual([1, 1000]);
  vi.advanceTimersByTime(1);
  expect(toasts).toEqual(['1', '1000']);
});

test('nothing is news to a learner who has the chat open, also not what came just before', () => {
  const { news, toasts, say } = follow();
  say('one');
  say('two');
  news.watch(true);
  say('three');
  vi.advanceTimersByTime(10_000);
  expect(news.count.get()).toBe(0);
  expect(toasts).toEqual(['one', undefined]);

  news.watch(false);
  say('four');
  expect(news.count.get()).toBe(1);
  expect(toasts.at(-1)).toBe('four');
});
