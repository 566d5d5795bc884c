import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { later } from '@/core/testing/later';

import { Words } from './Words';

type Page = Envelope<VocabularyWord[]>;
const page = (next: string, ...ids: number[]): Page => ({
  error_code: 0,
  data: ids.map((id) => ({ id, vocabulary: `word ${id}`, pronunciation: '', audio: '', topic_id: null })),
  meta: { next },
});

function book() {
  const ask = vi.fn(async (_next?: string) => page(''));
  const words = new Words(ask);
  const ids = () => words.pages.state.get().rows.map(({ id }) => id);
  const change = () => {
    words.expire();
    return words.catchUp();
  };
  return { ask, words, ids, change };
}

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => undefined));
afterEach(() => vi.restoreAllMocks());

it('asks once for many changes, and once more if some came while the answer was on its way', async () => {
  const { ask, words, ids, change } = book();
  ask.mockResolvedValueOnce(page('', 1));
  await words.refresh();
  const late = later<Page>();
  ask.mockReturnValueOnce(late.promise).mockResolvedValueOnce(page('', 3, 2, 1));
  const changes = [change(), change(), change()];
  late.give(page('', 2, 1));
  await Promise.all(changes);
  expect(ids()).toEqual([3, 2, 1]);
  expect(ask).toHaveBeenCalledTimes(3);
});

it('a change counts that comes while the first words do', async () => {
  const { ask, words, ids, change } = book();
  const first = later<Page>();
  ask.mockReturnValueOnce(first.promise).mockResolvedValueOnce(page('', 2, 1));
  const start = words.refresh();
  await change();
  first.give(page('', 1));
  await start;
  expect(ids()).toEqual([2, 1]);
});

it('a word that has gone takes along none that stands behind it', async () => {
  const { ask, words, ids, change } = book();
  let saved = [1, 2, 3, 4];
  // Pages of two. Where the next one begins says the last word of the one before it: without that word it is lost.
  ask.mockImplementation(async (next) => {
    const start = next ? saved.indexOf(Number(next)) + 1 || saved.length : 0;
    const found = saved.slice(start, start + 2);
    return page(start + 2 < saved.length ? `${found.at(-1)}` : '', ...found);
  });
  await words.refresh();
  saved = [1, 3, 4];
  words.pages.remove(2);
  await change();
  await words.pages.loadMore();
  expect(ids()).toEqual([1, 3, 4]);
});

it('whoever leaves and returns while a change is asked for finds it, too', async () => {
  const { ask, words, ids, change } = book();
  ask.mockResolvedValueOnce(page('a', 1, 2)).mockResolvedValueOnce(page('b', 3, 4));
  await words.refresh();
  await words.pages.loadMore();
  const late = later<Page>();
  ask.mockReturnValueOnce(late.promise).mockResolvedValueOnce(page('b', 5, 4));
  const changed = change();
  const back = words.reload();
  late.give(page('a', 1, 2));
  await Promise.all([changed, back]);
  expect(ids()).toEqual([1, 2, 5, 4]);
});

it('whoever comes back costs one page, unless there were changes that could not be asked for', async () => {
  const { ask, words, ids, change } = book();
  ask.mockResolvedValueOnce(page('a', 1, 2)).mockResolvedValueOnce(page('b', 3, 4));
  await words.refresh();
  await words.pages.loadMore();
  ask.mockClear().mockResolvedValueOnce(page('a', 1, 2));
  await words.reload();
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockRejectedValueOnce(new Error('offline'));
  await change();
  ask.mockResolvedValueOnce(page('a', 1, 2)).mockResolvedValueOnce(page('b', 4, 5));
  await words.reload();
  expect(ids()).toEqual([1, 2, 4, 5]);
});
