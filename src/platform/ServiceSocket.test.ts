import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { ServiceSocket } from './ServiceSocket';

class FakeSocket {
  static OPEN = 1;
  static made: FakeSocket[] = [];
  readyState = FakeSocket.OPEN;
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  send = () => undefined;
  close = () => undefined;
  constructor() {
    FakeSocket.made.push(this);
  }
}

const newest = () => FakeSocket.made.at(-1)!;

const comeBack = vi.hoisted(() => ({ now: () => undefined as void }));
vi.mock('./network', () => ({
  network: { onReturn: (listener: () => void) => ((comeBack.now = listener), () => undefined) },
}));

beforeEach(() => {
  vi.useFakeTimers();
  FakeSocket.made = [];
  vi.stubGlobal('WebSocket', FakeSocket);
  vi.stubGlobal('location', { origin: 'http://localhost' });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a service that stays away is asked now and then, and at once when the network is back', () => {
  const silences: number[] = [];
  const greet = (silence: number) => {
    silences.push(silence);
    return { type: 'hello' };
  };
  new ServiceSocket('/media', { greet, hear: () => undefined });
  newest().onopen?.();
  newest().onmessage?.({ data: '{"type":"welcome"}' });

  for (let second = 0; second < 40; second++) {
    newest().onclose?.();
    vi.advanceTimersByTime(1000);
  }
  expect(FakeSocket.made.length).toBeLessThan(15);

  const before = FakeSocket.made.length;
  comeBack.now();
  expect(FakeSocket.made.length).toBe(before + 1);
  // The first try can fail, as the way to the service isn't there yet.
  newest().onclose?.();
  vi.advanceTimersByTime(1000);
  expect(FakeSocket.made.length).toBe(before + 2);
  newest().onopen?.();
  expect(silences.at(-1)).toBe(41_000);
});
