/*
 * Runs DemoClass against a fake Files whose downloads report and end only when a test says so. The
 * downloads are collected in the order they began, and the tests check the published state, what
 * the promises give and how often a failure is told. DemoClass looks for the files before it
 * fetches them, so a test has to let that pass before it can reach into the collected downloads.
 */
import { expect, test, vi } from 'vitest';

import { session } from '@/core/session/session';
import { later } from '@/core/testing/later';
import type { Files } from '@/platform/files';

import { DemoClass } from './DemoClass';

/**
 * A real timer fires after the promise callbacks that are already waiting, so both downloads have
 * begun by then. Under fake timers it would hang, which is why the last test advances the clock
 * instead.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** A class whose two downloads end when the test says so. */
function make(there: string[] = []) {
  const downloads: { address: string; tell: (share: number) => void; end: ReturnType<typeof later<void>> }[] = [];
  const files: Files = {
    has: async (name) => there.includes(name),
    download: (address, _name, tell, signal) => {
      const end = later<void>();
      // Without this an aborted download would never end, and neither would the attempt that waits
      // for both.
      signal?.addEventListener('abort', () => end.refuse(new Error('Ended')));
      downloads.push({ address, tell, end });
      return end.promise;
    },
    addressOf: async (name) => name,
  };
  const demo = new DemoClass(files, 'https://videos/roomdemo', ['mod.mp4', 'user.mp4']);
  return { demo, downloads, state: () => demo.state.get() };
}

test.each([
  [['mod.mp4', 'user.mp4'], 'readyToPlay'],
  [['mod.mp4'], 'needDownload'],
])('with %j on the device it is "%s"', async (there, action) => {
  const { demo, state } = make(there);
  await demo.checkReadyFiles();
  expect(state().action).toBe(action);
});

test('a press that comes before anybody has looked fetches nothing that is there', async () => {
  const { demo, downloads } = make(['mod.mp4', 'user.mp4']);
  // The state still says "needDownload" here; it is the look at the files inside download that
  // prevents the fetch.
  expect(await demo.download()).toBe(true);
  expect(downloads).toEqual([]);
});

test('whoever comes back to a download finds it going on', async () => {
  const { demo, downloads, state } = make();
  const first = demo.download();
  await settle();
  downloads[0]?.tell(1);
  downloads[1]?.tell(0.5);
  // Joins the attempt that is running, so only two addresses are asked for. The check after it
  // finds no files, yet must leave the state alone.
  const second = demo.download();
  await demo.checkReadyFiles();
  // The mean of both shares: (1 + 0.5) / 2.
  expect(state()).toEqual({ action: 'downloading', progress: 0.75 });
  expect(downloads.map(({ address }) => address)).toEqual([
    'https://videos/roomdemo/mod.mp4',
    'https://videos/roomdemo/user.mp4',
  ]);
  downloads.forEach(({ end }) => end.give());
  expect(await Promise.all([first, second])).toEqual([true, true]);
  expect(state().action).toBe('readyToPlay');
});

test('after a failure it can be fetched again, once nothing of the first attempt is still being written', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { demo, downloads, state } = make();
  const told = vi.fn();
  demo.failed.listen(told);
  const attempt = demo.download();
  await settle();
  downloads[0]?.end.refuse(new Error('Cut off'));
  await settle();
  // One has failed, but the other may still be writing its file, so a new attempt must not be
  // possible yet.
  expect(state().action).toBe('downloading');
  downloads[1]?.end.give();
  expect(await attempt).toBe(false);
  expect(told).toHaveBeenCalledOnce();
  expect(state()).toEqual({ action: 'needDownload', progress: 0 });
  void demo.download();
  await settle();
  // Two from the failed attempt and two from the new one.
  expect(downloads).toHaveLength(4);
});

test('a download that falls silent is given up; that of a learner who has signed out ends without a word', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.useFakeTimers();
  const { demo, downloads, state } = make();
  const told = vi.fn();
  demo.failed.listen(told);
  const silent = demo.download();
  // Each report starts the 20 seconds of patience again. The one at 19 s moves the end from 20 s
  // to 39 s, so at 38 s the download is still going on, and one more second ends it.
  await vi.advanceTimersByTimeAsync(19_000);
  downloads[0]?.tell(0.5);
  await vi.advanceTimersByTimeAsync(19_000);
  expect(state()).toEqual({ action: 'downloading', progress: 0.25 });
  await vi.advanceTimersByTimeAsync(1000);
  expect(await silent).toBe(false);
  expect(told).toHaveBeenCalledOnce();

  const theirs = demo.download();
  await vi.advanceTimersByTimeAsync(0);
  // When the abort arrives the session is no longer the one in which the download began, so the
  // count of told failures stays at 1.
  session.end();
  demo.stop();
  expect(await theirs).toBe(false);
  expect([state().action, told.mock.calls.length]).toEqual(['needDownload', 1]);
  vi.useRealTimers();
});
