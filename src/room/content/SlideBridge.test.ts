import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { later } from '@/core/testing/later';

import { SlideBridge } from './SlideBridge';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function bridge() {
  let token = 'old';
  const check = later<unknown>();
  const neighbours = {
    checkToken: vi.fn(() => check.promise),
    accessToken: () => token,
    post: vi.fn<(text: string) => void>(),
    onMediaPlaying: vi.fn(),
  };
  const { receive } = new SlideBridge(neighbours);
  const ask = () => receive('{"event":"refresh-token"}');
  const renew = (next: string) => {
    token = next;
  };
  const answers = () => neighbours.post.mock.calls.map(([text]) => text);
  return { ...neighbours, check, receive, ask, renew, answers };
}

const answer = (token: string) => `{"event":"new-access-token","data":{"token":"${token}"}}`;

test('questions that come together share one request, and each gets its answer', async () => {
  const { ask, answers, check, checkToken, renew } = bridge();
  ask();
  ask();
  await vi.advanceTimersByTimeAsync(1000);
  expect(answers()).toEqual([answer('old')]);
  renew('new');
  check.give(undefined);
  await vi.advanceTimersByTimeAsync(999);
  expect(answers()).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(answers()).toEqual([answer('old'), answer('new')]);
  expect(checkToken).toHaveBeenCalledTimes(1);
});

test('a request that fails still has an answer, and the next question makes its own', async () => {
  const { ask, answers, check, checkToken } = bridge();
  ask();
  check.refuse(new Error('offline'));
  await vi.advanceTimersByTimeAsync(1000);
  ask();
  await vi.advanceTimersByTimeAsync(1000);
  expect(answers()).toEqual([answer('old'), answer('old')]);
  expect(checkToken).toHaveBeenCalledTimes(2);
});

test.each([
  ['{"event":"media-playing","data":{"src":"a"}}', [[true]]],
  ['{"event":"media-closed"}', [[false]]],
  ['{"event":"new-access-token","data":{"token":"a"}}', []],
  ['', []],
  ['null', []],
  ['[object Object]', []],
])('%j tells of media: %j', async (text, told) => {
  const { receive, answers, checkToken, onMediaPlaying } = bridge();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  receive(text);
  await vi.runAllTimersAsync();
  expect(onMediaPlaying.mock.calls).toEqual(told);
  expect([answers(), checkToken.mock.calls]).toEqual([[], []]);
  expect(warn).toHaveBeenCalledTimes(text.startsWith('[') ? 1 : 0);
});
