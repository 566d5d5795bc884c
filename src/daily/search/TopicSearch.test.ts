import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import type { TopicItem } from '@/core/model/topicRecords';
import { later } from '@/core/testing/later';

import { TopicSearch } from './TopicSearch';
import { viewOf } from './viewOf';

type Reply = Envelope<{ total_records: number; topic_hashtags: TopicItem[] }>;

const reply = (titles: string[], next = '', total_records = titles.length): Reply => ({
  error_code: 0,
  data: {
    total_records,
    topic_hashtags: titles.map((topic_title, at) => ({ topic_title, topic_id: 1, topic_hashtag_id: at }) as TopicItem),
  },
  meta: { next },
});

/** A search whose answers come when the test gives them, by their texts. */
function searching() {
  const answers = new Map<string, ReturnType<typeof later<Reply>>>();
  const ask = vi.fn((query: string, next = '') => {
    const answer = later<Reply>();
    answers.set(query + next, answer);
    return answer.promise;
  });
  const search = new TopicSearch(ask);
  const after = async (act: () => void) => {
    act();
    await vi.advanceTimersByTimeAsync(0);
  };
  return {
    search,
    asked: () => ask.mock.calls.map(([query, next = '']) => query + next),
    type: (text: string) => (search.type(text), vi.advanceTimersByTimeAsync(300)),
    answer: (text: string, ...given: Parameters<typeof reply>) => after(() => answers.get(text)!.give(reply(...given))),
    refuse: (text: string) => after(() => answers.get(text)!.refuse(new Error('offline'))),
    /** The view, and the topics in it. */
    shown() {
      const state = search.state.get();
      const titles = state.found?.suggestions.map(({ topic_title }) => topic_title) ?? [];
      return [viewOf(state), ...titles];
    },
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('asks when the learner pauses, and at once when the search key is pressed', async () => {
  const { search, asked, answer, shown } = searching();
  search.type('f');
  await vi.advanceTimersByTimeAsync(299);
  search.type('food');
  await vi.advanceTimersByTimeAsync(299);
  expect(asked()).toEqual([]);
  search.submit('food');
  await vi.advanceTimersByTimeAsync(1000);
  expect(asked()).toEqual(['food']);
  expect(shown()).toEqual(['waiting']);
  await answer('food', ['Street food']);
  expect(shown()).toEqual(['results', 'Street food']);
  search.type('foo');
  await vi.advanceTimersByTimeAsync(300);
  expect(shown()).toEqual(['suggestions', 'Street food']);
});

it('ends with what was typed last, in whichever order the answers come', async () => {
  const { type, answer, shown, search } = searching();
  await type('a');
  await type('ab');
  await answer('ab', ['About']);
  await answer('a', ['Any']);
  expect(shown()).toEqual(['suggestions', 'About']);

  await type('abc');
  await type('ab');
  await answer('abc', []);
  expect(shown()).toEqual(['suggestions', 'About']);
  expect(search.state.get().isSearching).toBe(false);
});

it('takes an older answer for the newest that failed, but never calls that one empty', async () => {
  const { type, answer, refuse, shown, search, asked } = searching();
  await type('a');
  await type('ab');
  await refuse('ab');
  expect(shown()).toEqual(['failure']);
  await answer('a', ['Any']);
  expect(shown()).toEqual(['suggestions', 'Any']);

  await type('x');
  await answer('x', []);
  expect(shown()).toEqual(['nothing']);
  await type('xy');
  expect(shown()).toEqual(['waiting']);
  await refuse('xy');
  expect(shown()).toEqual(['failure']);
  search.submit('xy');
  expect(asked()).toEqual(['a', 'ab', 'x', 'xy', 'xy']);
  await answer('xy', ['Xylophones']);
  expect(shown()).toEqual(['results', 'Xylophones']);
});

it('forgets everything with the text, also what is on its way', async () => {
  const { type, answer, shown, asked } = searching();
  await type('a');
  await type('');
  await answer('a', ['Any']);
  expect(shown()).toEqual(['note']);
  expect(asked()).toEqual(['a']);
});

it('goes on with the pages of the text that was found, and counts over all of them', async () => {
  const { type, answer, refuse, search, asked } = searching();
  await type('a');
  // One topic that stands in two hashtags.
  await answer('a', ['Any', 'Any'], 'after=2', 3);
  await type('ab');
  await refuse('ab');
  const { pages, count } = search.state.get().found!;
  void pages.loadMore();
  expect(asked()).toEqual(['a', 'ab', 'aafter=2']);
  expect([pages.state.get().rows.length, count]).toEqual([2, 3]);
});
