import { expect, test, vi } from 'vitest';

import { later } from '@/core/testing/later';
import type { Files } from '@/platform/files';

import { DemoClass } from './DemoClass';

const settle = () => new Promise((resolve) => setTimeout(resolve));

/** A class whose two downloads end when the test says so. */
function make(there: string[] = []) {
  const downloads: { address: string; tell: (share: number) => void; end: ReturnType<typeof later<void>> }[] = [];
  const files: Files = {
    has: async (name) => there.includes(name),
    download: (address, _name, tell) => {
      const end = later<void>();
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

test('whoever comes back to a download finds it going on', async () => {
  const { demo, downloads, state } = make();
  const first = demo.download();
  downloads[0]?.tell(1);
  downloads[1]?.tell(0.5);
  const second = demo.download();
  await demo.checkReadyFiles();
  expect(state()).toEqual({ action: 'downloading', progress: 0.75 });
  expect(downloads.map(({ address }) => address)).toEqual([
    'https://videos/roomdemo/mod.mp4',
    'https://videos/roomdemo/user.mp4',
  ]);
  downloads.forEach(({ end }) => end.give());
  await Promise.all([first, second]);
  expect(state().action).toBe('readyToPlay');
});

test('after a failure it can be fetched again, once nothing of the first attempt is still being written', async () => {
  const { demo, downloads, state } = make();
  const told = vi.fn();
  const attempt = demo.download().catch(told);
  downloads[0]?.end.refuse(new Error('Cut off'));
  await settle();
  expect(state().action).toBe('downloading');
  downloads[1]?.end.give();
  await attempt;
  expect(told).toHaveBeenCalledWith(new Error('Cut off'));
  expect(state()).toEqual({ action: 'needDownload', progress: 0 });
  void demo.download();
  expect(downloads).toHaveLength(4);
});
