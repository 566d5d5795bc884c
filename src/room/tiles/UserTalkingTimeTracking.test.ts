import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { UserTalkingTimeTracking } from './UserTalkingTimeTracking';

const REPORTS_EVERY_MS = 200;
let sent: number[];
let tracking: UserTalkingTimeTracking;

/** The engine reports a voice five times a second. */
function talk(seconds: number): void {
  for (let report = 0; report < (seconds * 1000) / REPORTS_EVERY_MS; report++) {
    tracking.increment();
    vi.advanceTimersByTime(REPORTS_EVERY_MS);
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  sent = [];
  tracking = new UserTalkingTimeTracking((name, data) => {
    const { seconds, ...rest } = data as { seconds: number };
    expect([name, rest]).toEqual(['USER_TALKING_TIME', { type: 1, room_id: '5' }]);
    sent.push(seconds);
  });
  // Set after construction, as the room is read only when a piece is sent.
  tracking.room_id = '5';
});
afterEach(() => vi.useRealTimers());

it('reports long speech in pieces of ten seconds, and the rest after a while', () => {
  talk(25);
  // A tick counts 0.3 seconds: 33 of them make 9.9, still under ten, and the 34th makes 10.2.
  expect(sent).toEqual([expect.closeTo(10.2), expect.closeTo(10.2)]);
  vi.advanceTimersByTime(30_000);
  // Zero digits allow a difference of up to half a second, as the rest is counted in whole ticks.
  expect(sent[2]).toBeCloseTo(25 - 20.4, 0);
  vi.advanceTimersByTime(120_000);
  expect(sent).toHaveLength(3);
});

it('reports a single word half a minute later, also when it is not the first', () => {
  // The second round shows that a timer that has run out makes way for a new one.
  for (const words of [1, 2]) {
    tracking.increment();
    vi.advanceTimersByTime(29_900);
    expect(sent).toHaveLength(words - 1);
    vi.advanceTimersByTime(10_000);
    expect(sent).toHaveLength(words);
  }
});

it('says nothing more once the lesson is over', () => {
  tracking.increment();
  // The second call follows at once, so its tick may still be due when the counter is destroyed.
  tracking.increment();
  tracking.destroy();
  vi.advanceTimersByTime(120_000);
  expect(sent).toEqual([]);
});
