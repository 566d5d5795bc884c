import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { TabPlace } from './TabPlace';

let tabs: TabPlace[];
let heirs: string[];
let isHidden: boolean;

beforeEach(() => {
  tabs = [];
  heirs = [];
  isHidden = false;
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', Object.defineProperty(new EventTarget(), 'hidden', { get: () => isHidden }));
  vi.useFakeTimers({ toFake: ['setTimeout'] });
});

afterEach(async () => {
  tabs.forEach(end);
  await pass(0.1);
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** The browser ends the tab's lock, and the tab can tell nobody. Nor does it go on waiting for the place. */
function end(tab: TabPlace): void {
  tab['word']++;
  tab['otherTabs'].close();
  tab['leave']?.();
}

/** Closes the tab with the lesson, or begins to reload it. */
function close(tab: TabPlace): void {
  window.dispatchEvent(new Event('pagehide'));
  end(tab);
}

/** Locks and messages go their way beside the clock. */
async function pass(seconds: number): Promise<void> {
  for (let step = 0; step < seconds * 10; step++) {
    for (let turn = 0; turn < 5; turn++) await new Promise(setImmediate);
    await vi.advanceTimersByTimeAsync(100);
  }
}

async function open(name: string): Promise<TabPlace> {
  const tab = new TabPlace();
  tabs.push(tab);
  tab.inherited.listen(() => heirs.push(name));
  await pass(0.1);
  return tab;
}

test('when the tab with the lesson is closed, one of the others has its place, and the next one after that', async () => {
  const early = await open('early');
  const first = await open('first');
  first.take();
  const late = await open('late');
  expect(await Promise.all([early, first, late].map((tab) => tab.isElsewhere()))).toEqual([true, false, true]);
  close(first);
  await pass(10);
  expect(heirs).toHaveLength(1);
  const [heir, other] = heirs[0] === 'late' ? [late, early] : [early, late];
  expect(await Promise.all([heir, other].map((tab) => tab.isElsewhere()))).toEqual([false, true]);
  close(heir);
  await pass(10);
  expect(new Set(heirs)).toEqual(new Set(['early', 'late']));
});

test('a tab that nobody sees takes the lesson up when it is looked at', async () => {
  await open('other');
  const tab = await open('tab');
  tab.take();
  await pass(1);
  isHidden = true;
  close(tab);
  await pass(10);
  expect(heirs).toEqual([]);
  isHidden = false;
  document.dispatchEvent(new Event('visibilitychange'));
  await pass(1);
  expect(heirs).toEqual(['other']);
});

test('a lesson that was given up is taken up by nobody, until there is another one', async () => {
  await open('other');
  const tab = await open('tab');
  tab.take();
  await pass(1);
  tab.release();
  await pass(10);
  expect(heirs).toEqual([]);
  tab.take();
  await pass(1);
  close(tab);
  await pass(10);
  expect(heirs).toEqual(['other']);
});

test.each([
  ['at once has its place again', 1, []],
  ['late leaves it to the one that has taken it', 10, ['other']],
])('a tab that comes back from a reload %s', async (_, seconds, between) => {
  const other = await open('other');
  const tab = await open('tab');
  tab.take();
  await pass(1);
  close(tab);
  await pass(seconds);
  const reloaded = await open('reloaded');
  await pass(10);
  expect(heirs).toEqual(between);
  const isBack = between.length === 0;
  expect(await Promise.all([reloaded, other].map((place) => place.isElsewhere()))).toEqual([!isBack, isBack]);
  close(isBack ? reloaded : other);
  await pass(10);
  expect(heirs).toEqual([...between, isBack ? 'other' : 'reloaded']);
});
