import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { Envelope } from '../http';
import { later } from '../testing/later';
import { Pages } from './Pages';

interface Word {
  id: number;
  text?: string;
  isSaved?: boolean;
}

type Page = Envelope<Word[]>;

const page = (next: string | undefined, ...ids: number[]): Page => ({
  error_code: 0,
  data: ids.map((id) => ({ id })),
  meta: { next },
});

function list() {
  const ask = vi.fn(async (_next?: string) => page(undefined));
  const tell = vi.fn();
  const pages = new Pages<Word>(ask, { tell });
  const ids = () => pages.state.get().rows.map(({ id }) => id);
  /** Loads the pages one after the other. */
  const load = async (...replies: Page[]) => {
    for (const reply of replies) ask.mockResolvedValueOnce(reply);
    await pages.refresh();
    for (const _ of replies.slice(1)) await pages.loadMore();
    ask.mockClear();
  };
  return { ask, tell, pages, ids, load };
}

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => undefined));
afterEach(() => vi.restoreAllMocks());

it('goes on to the end, one page at a time and no row twice, and then asks nothing more', async () => {
  const { ask, pages, ids } = list();
  ask.mockResolvedValueOnce(page('a', 1, 2, 2));
  await pages.refresh();
  ask.mockResolvedValueOnce(page('b', 2, 3));
  await Promise.all([pages.loadMore(), pages.loadMore()]);
  ask.mockResolvedValueOnce({ error_code: 0, data: null as never });
  await pages.loadMore();
  await pages.loadMore();
  expect(ids()).toEqual([1, 2, 3]);
  expect(ask.mock.calls.map(([next]) => next)).toEqual([undefined, 'a', 'b']);
  expect(pages.state.get()).toMatchObject({ isLoaded: true, hasMore: false });
});

it('passes over pages that bring nothing new, but not for ever', async () => {
  const { ask, pages, ids } = list();
  for (const reply of [page('a'), page('b', 1), page('c', 1), page('d'), page('e', 2)]) {
    ask.mockResolvedValueOnce(reply);
  }
  await pages.refresh();
  expect(ids()).toEqual([1]);
  await pages.loadMore();
  expect(ids()).toEqual([1, 2]);
  ask.mockClear().mockImplementation(async (next) => page(`${next}+`, 1, 2));
  await pages.loadMore();
  await pages.loadMore();
  expect(ask).toHaveBeenCalledTimes(5);
  expect(pages.state.get().hasMore).toBe(false);
});

it('a failed page leaves the rows, and is asked for again', async () => {
  const { ask, pages, ids, load, tell } = list();
  await load(page('a', 1));
  ask.mockRejectedValueOnce(new Error('offline'));
  await pages.loadMore();
  expect(pages.state.get()).toMatchObject({ failed: 'next', hasMore: true });
  expect(tell).not.toHaveBeenCalled();
  ask.mockResolvedValueOnce({ error_code: 9, message: 'Not now', data: [] });
  await pages.refresh();
  expect(pages.state.get()).toMatchObject({ failed: 'first', isRefreshing: false });
  expect(tell.mock.lastCall?.[0]).toMatchObject({ message: 'Not now' });
  ask.mockResolvedValueOnce(page('', 2));
  await pages.loadMore();
  expect(ids()).toEqual([1, 2]);
  expect(ask.mock.calls.map(([next]) => next)).toEqual(['a', undefined, 'a']);
  expect(pages.state.get().failed).toBeUndefined();
});

it('a first page that fails says nothing: the list itself does', async () => {
  const { ask, pages, tell } = list();
  ask.mockRejectedValueOnce(new Error('offline'));
  await pages.refresh();
  expect(tell).not.toHaveBeenCalled();
  expect(pages.state.get()).toMatchObject({ failed: 'first', isLoaded: false });
});

it('a late page never lands in a refreshed list', async () => {
  const { ask, pages, ids, load } = list();
  await load(page('a', 1, 2));
  const late = later<Page>();
  ask.mockReturnValueOnce(late.promise);
  const more = pages.loadMore();
  ask.mockResolvedValueOnce(page('z', 9));
  await pages.refresh();
  ask.mockResolvedValueOnce(page('', 8));
  await pages.loadMore();
  late.give(page('', 3));
  await more;
  expect(ids()).toEqual([9, 8]);
});

it('of two refreshes the newer counts, and the older only if the newer fails', async () => {
  const { ask, pages, ids } = list();
  const answers = [later<Page>(), later<Page>(), later<Page>()] as const;
  for (const { promise } of answers) ask.mockReturnValueOnce(promise);
  const runs = answers.map(() => pages.refresh());
  answers[2].refuse(new Error('offline'));
  await runs[2];
  answers[1].give(page('', 2));
  await runs[1];
  answers[0].give(page('', 1));
  await runs[0];
  expect(ids()).toEqual([2]);
  expect(pages.state.get()).toMatchObject({ isRefreshing: false, failed: undefined });
});

it('whoever comes back finds as many pages as before, all new or all old', async () => {
  const { ask, pages, ids, load, tell } = list();
  await load(page('a', 1, 2), page('b', 3, 4), page('c', 5, 6));
  const seen: number[][] = [];
  pages.state.subscribe(({ rows }) => seen.push(rows.map(({ id }) => id)));
  ask.mockResolvedValueOnce(page('a', 0, 1)).mockRejectedValueOnce(new Error('offline'));
  await pages.reload();
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6]);
  // It is made up for when the network returns.
  expect(pages.state.get().failed).toBe('first');
  for (const reply of [page('a', 0, 1), page('b', 3, 4), page('c', 5, 6)]) ask.mockResolvedValueOnce(reply);
  await pages.reload();
  expect(ids()).toEqual([0, 1, 3, 4, 5, 6]);
  expect(new Set(seen.map(String))).toEqual(new Set(['1,2,3,4,5,6', '0,1,3,4,5,6']));
  expect(tell).not.toHaveBeenCalled();
});

it('changes show at once, outlive an answer that did not know of them, and can be taken back', async () => {
  const { ask, pages, ids, load } = list();
  await load(page('a', 1, 2, 3));
  const late = later<Page>();
  ask.mockReturnValueOnce(late.promise);
  const refresh = pages.refresh();
  const restore = pages.remove(2);
  const unsave = pages.patch(3, { isSaved: true });
  pages.patch(3, { text: 'three' });
  const withdraw = pages.put({ id: 4 });
  expect(ids()).toEqual([4, 1, 3]);
  late.give(page('a', 1, 2, 3));
  await refresh;
  expect(pages.state.get().rows).toEqual([{ id: 4 }, { id: 1 }, { id: 3, isSaved: true, text: 'three' }]);
  withdraw();
  restore();
  unsave();
  expect(pages.state.get().rows).toEqual([{ id: 1 }, { id: 2 }, { id: 3, text: 'three' }]);
});

it('ends with the session: nothing stays, and nothing that is on its way arrives', async () => {
  const { ask, pages, load, tell } = list();
  await load(page('a', 1));
  const [first, next] = [later<Page>(), later<Page>()];
  ask.mockReturnValueOnce(first.promise).mockReturnValueOnce(next.promise);
  const runs = [pages.refresh(), pages.loadMore()];
  pages.clear();
  first.refuse(new Error('signed out'));
  next.give(page('b', 2));
  await Promise.all(runs);
  expect(pages.state.get()).toMatchObject({ rows: [], isLoaded: false, isRefreshing: false, isLoadingMore: false });
  expect(tell).not.toHaveBeenCalled();
});
