import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { Banner } from '@/core/model/socialRecords';
import type { RouteName } from '@/shell/router';

import { BannerQueue } from './BannerQueue';

const banner = (id: number, position: string, delay = 0, picture = '/offer.jpg') =>
  ({ id, position, delay, thumb: picture, image: { url: picture } }) as Banner;

const A = banner(1, 'fullscreen', 2);
const B = banner(2, 'fullscreen', 5);
const FLOAT = banner(3, 'float');

let route: RouteName;
const queueOf = (...banners: Banner[]) =>
  new BannerQueue(
    async () => banners,
    () => route,
  );
const shown = (queue: BannerQueue) => {
  const { current, isFloatVisible } = queue.state.get();
  return [current?.id, isFloatVisible];
};

beforeEach(() => {
  vi.useFakeTimers();
  route = 'DailyRoot';
});

afterEach(() => vi.useRealTimers());

test('cards come one after another, each after its delay, and then the floating banner', async () => {
  const queue = queueOf(banner(7, 'fullscreen', 0, ''), A, banner(8, 'float', 0, ''), FLOAT, B);
  await queue.start();
  vi.advanceTimersByTime(1999);
  expect(shown(queue)).toEqual([undefined, false]);
  vi.advanceTimersByTime(1);
  expect(shown(queue)).toEqual([1, false]);
  queue.proceed();
  vi.advanceTimersByTime(5000);
  expect(shown(queue)).toEqual([2, false]);
  queue.proceed();
  expect(shown(queue)).toEqual([undefined, true]);
});

test('who throws a card away is left in peace', async () => {
  const queue = queueOf(A, B, FLOAT);
  await queue.start();
  vi.advanceTimersByTime(2000);
  queue.dismiss();
  vi.advanceTimersByTime(60_000);
  queue.followRoute();
  expect(shown(queue)).toEqual([undefined, false]);
});

test('a card that came due on the screen of a lesson is put back', async () => {
  const queue = queueOf(A, FLOAT);
  await queue.start();
  route = 'Room';
  vi.advanceTimersByTime(2000);
  queue.checkRoom();
  expect(shown(queue)).toEqual([undefined, false]);
  route = 'DailyRoot';
  queue.followRoute();
  expect(shown(queue)).toEqual([undefined, false]);
});

test('the floating banner keeps to its screens, and once closed away until the app comes back', async () => {
  const queue = queueOf(FLOAT);
  await queue.start();
  const seenOn = (['DailyRoot', 'Teacher', 'RoadmapRoot', 'Room'] as const).map((name) => {
    route = name;
    queue.followRoute();
    return queue.state.get().isFloatVisible;
  });
  expect(seenOn).toEqual([true, false, true, true]);
  queue.closeFloat();
  route = 'DailyRoot';
  queue.followRoute();
  expect(shown(queue)).toEqual([undefined, false]);
  queue.followApp(false);
  queue.followApp(true);
  expect(shown(queue)).toEqual([undefined, true]);
});

test('a sign-out ends everything, also a list that is still on its way', async () => {
  const queue = queueOf(A, FLOAT);
  await queue.start();
  queue.stop();
  const late = queue.start();
  queue.stop();
  await late;
  vi.advanceTimersByTime(10_000);
  queue.followRoute();
  expect(queue.state.get()).toEqual({ isFloatVisible: false });
});
