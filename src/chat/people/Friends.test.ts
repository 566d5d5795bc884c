/*
 * Runs `Friends` against a made-up relation service and checks which ids are listed, in which
 * order, and how often the service is asked. Timers are faked because a search waits before it
 * asks, and some answers are held back to arrive in a chosen order.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import type { FriendRow } from '@/core/model/socialRecords';
import { later } from '@/core/testing/later';

import { Friends } from './Friends';

type Reply = Envelope<FriendRow[]>;

const reply = (next: string | undefined, ...ids: number[]): Reply => ({
  error_code: 0,
  data: ids.map((id) => ({ id }) as FriendRow),
  meta: { next },
});

/**
 * The key of a page is its `next` joined to the keyword: '' is the first page of everybody, 'more'
 * the one after it, 'mai' the first page of that search.
 */
function friendsOf(pages: Record<string, Reply>) {
  const getFriend = vi.fn(async (next = '', keyword = '') => pages[next + keyword]!);
  const getFriendSuggest = vi.fn(async () => reply(undefined, 8, 9));
  const friends = new Friends({ getFriend, getFriendSuggest } as never);
  const shown = () => friends.state.get().shown;
  const ids = () =>
    shown()
      .state.get()
      .rows.map(({ id }) => id);
  return { friends, getFriend, getFriendSuggest, shown, ids };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('lists all friends before those who would suit, and nobody twice', async () => {
  // Learner 8 is both a friend on the second page and a suggestion, and must stay only where they
  // came first. `Friends` doesn't filter, so this relies on `Pages` dropping repeated ids.
  const { friends, shown, ids, getFriendSuggest } = friendsOf({ '': reply('more', 1, 2), more: reply('', 3, 8) });
  await friends.refresh();
  expect(ids()).toEqual(['friends', 1, 2]);
  await shown().loadMore();
  const everybody = ['friends', 1, 2, 3, 8, 'suitable', 9];
  expect(ids()).toEqual(everybody);
  // When suggestions fail on a reload, `suggest` falls back on the earlier ones, so 9 is still
  // there.
  getFriendSuggest.mockRejectedValueOnce(new Error('offline'));
  await friends.reload();
  expect(ids()).toEqual(everybody);
});

it('who has no friends finds some, unless there is nobody', async () => {
  const { friends, ids, getFriendSuggest } = friendsOf({ '': reply('') });
  await friends.refresh();
  expect(ids()).toEqual(['nobody', 'suitable', 8, 9]);
  getFriendSuggest.mockResolvedValueOnce(reply(''));
  await friends.refresh();
  expect(ids()).toEqual(['nobody']);
});

it('ends with what was typed last, and finds nobody only when the service says so', async () => {
  const { friends, ids, getFriend } = friendsOf({ '': reply('', 1, 2) });
  await friends.refresh();
  const answers = { m: later<Reply>(), mai: later<Reply>(), mx: later<Reply>() };
  getFriend.mockImplementation((_, keyword = '') => answers[keyword as keyof typeof answers].promise);
  const type = async (text: string) => {
    friends.search(text);
    await vi.advanceTimersByTimeAsync(300);
  };
  const everybody = ids();
  await type('m');
  // 'm' has had its 300 ms and was asked for, but this call withdraws it. 'ma' is replaced before
  // its own pause ends and never reaches the service.
  friends.search('ma');
  await type('mai');
  answers.m.give(reply(''));
  await vi.advanceTimersByTimeAsync(0);
  expect([friends.state.get().term, ids()]).toEqual(['', everybody]);
  answers.mai.give(reply('', 2));
  await vi.advanceTimersByTimeAsync(0);
  expect([friends.state.get().term, ids()]).toEqual(['mai', ['friends', 2]]);

  await type('mx');
  // The results for 'mai' stay in sight while 'mx' is unanswered.
  expect(ids()).toEqual(['friends', 2]);
  friends.search('');
  answers.mx.give(reply(''));
  await vi.advanceTimersByTimeAsync(0);
  expect([friends.state.get().isSearching, ids()]).toEqual([false, everybody]);
  // The first call is the plain refresh, which passes no keyword.
  expect(getFriend.mock.calls.map(([, keyword]) => keyword)).toEqual([undefined, 'm', 'mai', 'mx']);
});

it('puts the results away and brings them back, without asking twice at a time', async () => {
  const { friends, ids, getFriend } = friendsOf({ '': reply('', 1, 2), mai: reply('', 2) });
  await friends.refresh();
  const everybody = ids();
  friends.search('mai');
  // No timer has fired yet, so `isSearching` is still false, and each submit merely replaces the
  // timer before it: one request comes of all three calls.
  friends.submit('mai');
  friends.submit('mai');
  await vi.runAllTimersAsync();
  expect(ids()).toEqual(['friends', 2]);
  friends.search('');
  expect(ids()).toEqual(everybody);
  const answer = later<Reply>();
  getFriend.mockReturnValueOnce(answer.promise);
  friends.submit('mai');
  // This lets the timer fire and `isSearching` become true, so the next submit does nothing.
  await vi.advanceTimersByTimeAsync(0);
  friends.submit('mai');
  answer.give(reply('', 2));
  await vi.runAllTimersAsync();
  expect(ids()).toEqual(['friends', 2]);
  // One call for everybody, and one for each of the two finished searches.
  expect(getFriend).toHaveBeenCalledTimes(3);
});
