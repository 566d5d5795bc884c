import { beforeEach, expect, test, vi } from 'vitest';

import type { UIBlock } from '@/core/model/topicRecords';
import { later } from '@/core/testing/later';

import { DailyFeed } from './DailyFeed';

const hashtags = (...ids: number[]): UIBlock => ({
  type: 'specific_hashtags',
  specific_hashtags_config: { hashtags_info: ids.map((id) => ({ id }) as never) },
});
const reply = (...blocks: (string | UIBlock)[]) => ({
  error_code: 0,
  data: blocks.map((block) => (typeof block === 'string' ? { type: block } : block)),
});
const refusal = { ...reply(), error_code: 500 };

function makeFeed() {
  const getUiBlock = vi.fn(async () => reply());
  const sync = vi.fn(async () => undefined);
  const feed = new DailyFeed({ getUiBlock }, sync);
  return {
    feed,
    sync,
    getUiBlock,
    load: (answer: ReturnType<typeof reply>, isSilent = true) => {
      getUiBlock.mockResolvedValueOnce(answer);
      return feed.load(isSilent);
    },
    blocks: () => feed.state.get().dailyUIBlock.map(({ type }) => type),
    listed: () => feed.rows.get().map(({ type }) => type),
    shown: () => feed.hashtags.get().specificHashtags.map(({ id }) => id),
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

test('the list follows once, when changes have come to rest, and keeps what has not changed', async () => {
  const { feed, load, listed } = makeFeed();
  const moves = vi.fn();
  feed.rows.subscribe(moves);
  await load(reply('banner'));
  vi.advanceTimersByTime(500);
  await load(reply('banner', 'progress', 'banner'));
  vi.advanceTimersByTime(500);
  expect(listed()).toEqual([]);
  vi.advanceTimersByTime(100);
  expect(listed()).toEqual(['banner', 'progress', 'banner']);
  expect(new Set(feed.rows.get().map(({ key }) => key)).size).toBe(3);

  const state = feed.state.get();
  await load(reply('banner', 'progress', 'banner'));
  vi.runAllTimers();
  expect(feed.state.get()).toBe(state);
  expect(moves).toHaveBeenCalledTimes(1);
});

test('an older answer never replaces a newer one, and counts if the newer one fails', async () => {
  const { feed, getUiBlock, blocks } = makeFeed();
  const ask = () => {
    const answer = later<ReturnType<typeof reply>>();
    getUiBlock.mockReturnValueOnce(answer.promise);
    return { ...answer, end: feed.load(false) };
  };
  const [first, second, third] = [ask(), ask(), ask()];
  third.give(refusal);
  await third.end;
  expect(feed.state.get().isFetching).toBe(true);
  second.give(reply('banner'));
  await second.end;
  first.give(reply('progress'));
  await first.end;
  expect(blocks()).toEqual(['banner']);
  expect(feed.state.get().isFetching).toBe(false);
});

test('a load that failed is made up for once, with placeholders only where nothing shows', async () => {
  const { feed, getUiBlock, load, blocks } = makeFeed();
  feed.makeUp();
  await load(refusal, false);
  feed.makeUp();
  expect(feed.state.get().isFetching).toBe(true);
  await vi.waitFor(() => expect(feed.state.get().isFetching).toBe(false));
  feed.makeUp();
  expect(getUiBlock).toHaveBeenCalledTimes(2);

  await load(reply('banner'));
  await load(refusal);
  feed.makeUp();
  expect([feed.state.get().isFetching, blocks()]).toEqual([false, ['banner']]);
});

test('a tab that gets locked keeps its blocks for the day when it is unlocked', async () => {
  const { feed, load, blocks, sync } = makeFeed();
  await load(reply('banner'));
  await load(reply('registered_topics', 'block_access'));
  expect([feed.state.get().isBlockAccess, blocks(), sync.mock.calls.length]).toEqual([true, ['banner'], 0]);
  await load(reply('registered_topics'));
  expect([feed.state.get().isBlockAccess, blocks(), sync.mock.calls.length]).toEqual([false, ['registered_topics'], 1]);
});

test('the foot grows by two up to its end; a load folds it, a failed one leaves it', async () => {
  const { feed, load, shown } = makeFeed();
  await load(reply(hashtags(1, 2, 3, 4)));
  expect(shown()).toEqual([1]);
  feed.showMoreHashtags();
  expect(shown()).toEqual([1, 2, 3]);
  await load(refusal, false);
  expect(shown()).toEqual([1, 2, 3]);
  feed.showMoreHashtags();
  expect(shown()).toEqual([1, 2, 3, 4]);
  await load(reply(hashtags(1, 2, 3, 4)));
  expect(shown()).toEqual([1]);
});

test('nobody gets the topics of the learner before', async () => {
  const { feed, getUiBlock, blocks, listed } = makeFeed();
  const theirs = later<ReturnType<typeof reply>>();
  getUiBlock.mockReturnValueOnce(theirs.promise);
  const end = feed.load(false);
  feed.clear();
  theirs.give(reply('banner'));
  await end;
  vi.runAllTimers();
  expect([blocks(), listed()]).toEqual([[], []]);
});
