import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { FakeEvents } from '@/core/testing/FakeEvents';

import { RoomWatch } from './RoomWatch';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the lobby subscribes to the rooms on which its list has come to rest, until it closes', () => {
  const channel = new FakeEvents();
  const watch = new RoomWatch(channel);
  const rooms = () => channel.topics.map((topic) => topic.split('/')[1]);
  watch.see(['a', 'b']);
  vi.advanceTimersByTime(2000);
  watch.see(['b', 'c']);
  expect(rooms()).toEqual([]);
  vi.advanceTimersByTime(3000);
  expect(rooms()).toEqual(['b', 'c']);
  watch.see(['c', 'd']);
  vi.advanceTimersByTime(3000);
  watch.see([]);
  vi.advanceTimersByTime(3000);
  expect(rooms()).toEqual(['c', 'd']);
  watch.see(['e']);
  watch.end();
  vi.advanceTimersByTime(3000);
  expect(rooms()).toEqual([]);
});
