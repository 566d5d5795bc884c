/*
 * Checks on fake timers how a held trial lesson moves from waiting to the state in which the
 * learner can talk. Each test gets a new world from `start`, whose learner must have no trial plan
 * yet.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { changeTrial, holdTrial } from './trialPlans.ts';
import { createWorld } from './world.ts';

const TALK_NOW = 5;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function start() {
  const world = createWorld();
  const hoa = world.accounts.learners.get(1006)!;
  const hold = (topicId: number) => holdTrial(world, hoa, topicById(topicId)!, teacherById(501)!);
  return { world, hoa, hold, status: () => hoa.trialPlan?.info.status };
}

it('the team calls once for a held lesson, after the last choice', () => {
  const { hoa, hold, status } = start();
  hold(11);
  vi.advanceTimersByTime(3000);
  const first = hoa.trialPlan;
  hold(11);
  // Holding the same lesson again keeps the very same plan object, and with it the running timer.
  expect(hoa.trialPlan).toBe(first);
  hold(12);
  // Now at 6 seconds: the first timer fired at 5 and found another plan; the second is due at 8.
  vi.advanceTimersByTime(3000);
  expect(status()).toBe(1);
  vi.advanceTimersByTime(2000);
  expect(status()).toBe(TALK_NOW);
  hold(12);
  expect(status()).toBe(TALK_NOW);
});

it('a state given by hand stays', () => {
  const { world, hoa, hold, status } = start();
  hold(11);
  changeTrial(world, hoa, hoa.trialPlan!, 1);
  vi.advanceTimersByTime(10_000);
  expect(status()).toBe(1);
});
