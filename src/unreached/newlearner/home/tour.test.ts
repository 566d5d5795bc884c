/*
 * Runs the tour on a real `Walkthrough` with a false clock, and checks what is shown at each
 * moment and which callbacks have run.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { Walkthrough } from '@/ui/walkthrough/Walkthrough';

import { runTour } from './tour';

// Vitest calls the returned function after each test, which brings the real clock back.
beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

/**
 * The stops have the orders 0 and 1, and the tour goes to the second by its number.
 */
function begin(isTablet: boolean) {
  const walkthrough = new Walkthrough();
  for (const [order, name] of ['banner', 'button'].entries()) {
    walkthrough.add({ name, order, label: '', view: { current: null } });
  }
  const scrollDown = vi.fn();
  const chooseTeacher = vi.fn();
  runTour(walkthrough, { isTablet, scrollDown, chooseTeacher });
  return { walkthrough, scrollDown, chooseTeacher, shown: () => walkthrough.shown.get()?.name };
}

test.each([
  ['a phone', false, [undefined, 1]],
  ['a tablet', true, ['banner', 0]],
])('on %s it goes from the welcome to the first topic, whose touch leads on once', (_, isTablet, between) => {
  const { walkthrough, scrollDown, chooseTeacher, shown } = begin(isTablet);
  // One millisecond before the welcome ends, a touch on it must change nothing.
  vi.advanceTimersByTime(2999);
  walkthrough.touch();
  expect([shown(), scrollDown.mock.calls.length]).toEqual(['banner', 0]);
  vi.advanceTimersByTime(1);
  expect([shown(), scrollDown.mock.calls.length]).toEqual(between);
  vi.advanceTimersByTime(1000);
  expect(shown()).toBe('button');
  // The second touch comes after the end and must not choose a teacher again.
  walkthrough.touch();
  walkthrough.touch();
  expect([shown(), chooseTeacher.mock.calls.length]).toEqual([undefined, 1]);
});

test('whoever leaves it early is left in peace', () => {
  const { walkthrough, scrollDown, chooseTeacher, shown } = begin(false);
  walkthrough.leave();
  // Timers that were still running would scroll or show the button now.
  vi.runAllTimers();
  expect([shown(), scrollDown.mock.calls.length, chooseTeacher.mock.calls.length]).toEqual([undefined, 0, 0]);
});
