import { expect, test, vi } from 'vitest';

import { Walkthrough } from './Walkthrough';

const stop = (name: string, order: number) => ({ name, order, label: name, view: { current: null } });

function makeWalk() {
  const walk = new Walkthrough();
  const removeLast = walk.add(stop('last', 2));
  walk.add(stop('first', 1));
  const onEnd = vi.fn();
  walk.begin(onEnd);
  return { walk, onEnd, removeLast, shown: () => walk.shown.get()?.name };
}

test('it goes by order, and only a touch of the last stop ends it, once', () => {
  const { walk, onEnd, shown } = makeWalk();
  walk.touch();
  expect(shown()).toBe('first');
  walk.hide();
  walk.touch();
  walk.goTo(1);
  expect([shown(), onEnd.mock.calls]).toEqual(['last', []]);
  walk.touch();
  walk.touch();
  expect([shown(), onEnd.mock.calls]).toEqual([undefined, [[true]]]);
});

test('whoever has left it is not called back', () => {
  const { walk, onEnd, shown } = makeWalk();
  walk.leave();
  walk.goTo(1);
  expect([shown(), onEnd.mock.calls]).toEqual([undefined, [[false]]]);
});

test('it ends with the view that it points at, or that it should go to', () => {
  const gone = makeWalk();
  gone.walk.goTo(1);
  gone.removeLast();
  expect([gone.shown(), gone.onEnd.mock.calls]).toEqual([undefined, [[false]]]);

  const missing = makeWalk();
  missing.removeLast();
  missing.walk.goTo(1);
  expect([missing.shown(), missing.onEnd.mock.calls]).toEqual([undefined, [[false]]]);
});

test('of two views with one name the later one counts, and the first can go', () => {
  const { walk, removeLast, shown } = makeWalk();
  walk.add(stop('last', 2));
  removeLast();
  walk.goTo(1);
  expect([walk.stops.get().length, shown()]).toEqual([2, 'last']);
});
