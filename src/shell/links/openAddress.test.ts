import { beforeEach, expect, test, vi } from 'vitest';

import { openAddress, ownLinks } from './openAddress';

const opened = vi.hoisted(() => vi.fn());
vi.mock('react-native', () => ({ Linking: { openURL: opened } }));

beforeEach(() => void opened.mockClear());

test.each([
  ['https://tavo.example/offer', 1, 0],
  ['mailto:help@tavo.example', 1, 0],
  ['tavo://study', 0, 1],
  ['https://tavo.example/community-rooms/5f01', 0, 1],
  ['javascript:alert(1)', 0, 0],
  ['intent://x#Intent;end', 0, 0],
])('%s: %i outside, %i in the app', (address, outside, inside) => {
  const heard = vi.fn();
  const stop = ownLinks.listen(heard);
  openAddress(address);
  stop();
  expect([opened.mock.calls.length, heard.mock.calls.length]).toEqual([outside, inside]);
});
