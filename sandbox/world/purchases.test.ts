/*
 * Checks that moving a purchase's deadline silences the timers set for the earlier ones.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { buy, payWithin } from './purchases.ts';
import { freeSlots } from './slots.ts';
import { createWorld } from './world.ts';

// The fake clock also moves Date, so the deadlines and the timers that check them stay in step.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('the learner hears when the time to pay is over, and of no earlier deadline', () => {
  const world = createWorld();
  const emma = world.accounts.learners.get(1005)!;
  const trial = { topicId: 22, moderatorId: 501, startAt: freeSlots(world, 501)[0]! };
  buy(world, emma, { planId: 31, method: 10, voucher: '', nonce: '1', trial });
  payWithin(world, emma, emma.purchases[0]!, 5);
  payWithin(world, emma, emma.purchases[0]!, 60);
  // Listening starts here, so the events of the order and of the two new deadlines are not
  // counted.
  const heard = vi.fn();
  world.events.on(heard);
  vi.advanceTimersByTime(59_000);
  // By now the timer of 5 seconds has gone off and found that its deadline no longer holds.
  expect(heard).not.toHaveBeenCalled();
  vi.advanceTimersByTime(60 * 60_000);
  expect(heard.mock.calls).toEqual([['global/user/1005/ui_block_changed', {}]]);
});
