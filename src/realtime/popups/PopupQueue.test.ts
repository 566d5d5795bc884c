import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import type { LevelUp, RoomCompletionInfo, UserPopup } from '@/core/model/afterLessonRecords';

import { PopupQueue } from './PopupQueue';
import { popupSource } from './popupSource';
import { LevelUpAction, type PopupItem, RateType, TopicReviseType, UserPopupType } from './types';

const ok = <T>(data: T) => ({ error_code: 0, data });

const levelUp = (id: number, fields: Partial<LevelUp> = {}): UserPopup => ({
  id,
  type: UserPopupType.LEVEL_UP,
  data: {
    level_up: {
      level_up_action: LevelUpAction.LEVEL_UP,
      rating_type: RateType.LEVEL_UP,
      level_history_id: id + 100,
      level: 2201,
      moderator_name: 'Anna',
      moderator_avatar: '',
      ...fields,
    },
  },
});

const summary: RoomCompletionInfo = {
  is_room_completed: true,
  is_completed: true,
  user_roadmap_id: 5,
  quiz_id: 9,
  room_id: 'r1',
  objectives: [],
  is_max_level: true,
  topic_revise_type: TopicReviseType.LEVEL_UP,
  user_level: 3601,
};

const item = (type: 'leaveRoomTracking' | 'leaveRoomWarning'): PopupItem => ({
  id: `${type}r1`,
  roomId: 'r1',
  type,
  extraData: 'left',
});

/** A learner's phone with everything but a screen. */
function phone() {
  const routes = ['Tabbar'];
  const onRoutes = new Set<() => void>();
  const world = {
    popups: [] as UserPopup[],
    isAuthorized: true,
    isGlobal: false,
    missingViews: [] as string[],
    isCalled: false,
  };
  const requests = {
    getAllPopup: vi.fn(async () => ok(world.popups)),
    getLearningObjectiveAfterRoomEnded: vi.fn(async (_room: string) => ok<RoomCompletionInfo | undefined>(summary)),
    checkShowRateMod: vi.fn(async () => ok({ id: 7, name: 'Anna', avatar: '' })),
  };
  const learner = {
    isAuthorized: () => world.isAuthorized,
    isGlobal: () => world.isGlobal,
    refresh: vi.fn(async () => undefined),
  };
  const queue = new PopupQueue(popupSource(requests, learner), {
    isFree: () => !world.isCalled && !routes.includes('Room'),
    isInRoom: () => routes.includes('Room'),
    count: () => routes.length,
    onChange: (listener) => {
      onRoutes.add(listener);
      return () => onRoutes.delete(listener);
    },
  });
  queue.showWith(({ type }) => !world.missingViews.includes(type));
  const moved = () => onRoutes.forEach((listener) => listener());
  return {
    world,
    requests,
    learner,
    queue,
    open: (name: string) => (routes.push(name), moved()),
    back: () => (routes.pop(), moved()),
    shown: () => queue.shown.get()?.type,
    /** Closes popup after popup until none comes, and tells their order. */
    async readAll() {
      await vi.advanceTimersByTimeAsync(1000);
      const order: string[] = [];
      while (queue.shown.get()) {
        order.push(queue.shown.get()!.type);
        queue.hidePopup();
        await vi.advanceTimersByTimeAsync(1000);
      }
      return order;
    },
  };
}

/** The learner has the app open and is in no room. */
async function evening() {
  const device = phone();
  device.queue.readyToShow();
  await vi.advanceTimersByTimeAsync(1000);
  return device;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockImplementation(() => undefined);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('after a lesson', () => {
  it('shows nothing in the room, then one popup after another by rank', async () => {
    const { queue, world, open, back, shown, readAll } = await evening();
    open('Room');
    world.popups = [levelUp(1)];
    queue.addPopup(item('leaveRoomWarning'));
    queue.addPopup(item('leaveRoomTracking'));
    await Promise.all([queue.checkNeedRateMod('r1'), queue.syncPopupRoom('r1')]);
    queue.startIfNeed();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(shown()).toBeUndefined();

    back();
    expect(await readAll()).toEqual([
      'rateMod',
      'completeRoadmap',
      'completeDaily',
      'leaveRoomTracking',
      'leaveRoomWarning',
      'levelUp',
      'quiz',
    ]);
  });

  it('gives the higher ranks a moment to arrive, and no more', async () => {
    const { queue, requests, open, back, shown } = await evening();
    const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
    requests.checkShowRateMod.mockImplementation(() => after(400).then(() => ok({ id: 7, name: 'Anna', avatar: '' })));
    requests.getLearningObjectiveAfterRoomEnded.mockImplementation(() => after(30_000).then(() => ok(undefined)));
    open('Room');
    queue.addPopup(item('leaveRoomTracking'));
    void queue.checkNeedRateMod('r1');
    void queue.syncPopupRoom('r1');
    back();
    await vi.advanceTimersByTimeAsync(1100);
    expect(shown()).toBe('rateMod');
    queue.hidePopup();
    await vi.advanceTimersByTimeAsync(600);
    expect(shown()).toBe('leaveRoomTracking');
  });

  it('shows what arrives late, with nobody asking again', async () => {
    const { queue, requests, readAll } = await evening();
    requests.getLearningObjectiveAfterRoomEnded.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 5000));
      return ok(summary);
    });
    void queue.syncPopupRoom('r1');
    void queue.syncPopupRoom('r1');
    await vi.advanceTimersByTimeAsync(5000);
    expect(await readAll()).toEqual(['completeRoadmap', 'completeDaily', 'quiz']);
    expect(requests.getLearningObjectiveAfterRoomEnded).toHaveBeenCalledTimes(1);
  });

  it('opens a page when everything else has been seen, however late it came', async () => {
    const { queue, requests, open, back, shown, readAll } = await evening();
    requests.getLearningObjectiveAfterRoomEnded.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 3500));
      return ok({ ...summary, user_roadmap_id: 0, is_max_level: false });
    });
    const page = vi.fn(() => open('PricingResult'));
    open('Room');
    queue.openAfterwards(page);
    queue.addPopup(item('leaveRoomTracking'));
    void queue.syncPopupRoom('r1');
    back();
    expect(await readAll()).toEqual(['leaveRoomTracking']);
    await vi.advanceTimersByTimeAsync(1000);
    expect(page).not.toHaveBeenCalled();
    expect(await readAll()).toEqual(['quiz']);
    expect(page).toHaveBeenCalledOnce();

    // Over the page nothing shows either.
    queue.addPopup(item('leaveRoomWarning'));
    queue.startIfNeed();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(shown()).toBeUndefined();
    back();
    expect(await readAll()).toEqual(['leaveRoomWarning']);
    expect(page).toHaveBeenCalledOnce();
  });

  it('opens each page that is to come afterwards, one after another', async () => {
    const { queue, open, back } = await evening();
    const pages = ['PurchaseDetail', 'PricingResult'].map((name) => vi.fn(() => open(name)));
    open('Room');
    pages.forEach(queue.openAfterwards);
    back();
    for (const opened of [1, 2, 2]) {
      await vi.advanceTimersByTimeAsync(60_000);
      expect(pages.flatMap(({ mock }) => mock.calls)).toHaveLength(opened);
      back();
    }
  });

  it('keeps the level result when the summary fails, and takes no refusal for an answer', async () => {
    const { queue, world, requests, readAll } = await evening();
    world.popups = [levelUp(1)];
    requests.getLearningObjectiveAfterRoomEnded.mockRejectedValue(new Error('offline'));
    requests.checkShowRateMod.mockResolvedValue({ error_code: 12, data: { id: 7, name: 'Anna', avatar: '' } });
    await Promise.all([queue.checkNeedRateMod('r1'), queue.syncPopupRoom('r1')]);
    expect(await readAll()).toEqual(['levelUp']);
  });
});

it('makes way for a lesson that begins, and comes back after it', async () => {
  const { queue, open, back, shown } = await evening();
  queue.addPopup(item('leaveRoomWarning'));
  queue.showPopup();
  open('Room');
  expect(shown()).toBeUndefined();
  back();
  await vi.advanceTimersByTimeAsync(100);
  expect(shown()).toBe('leaveRoomWarning');
});

it('waits for the end of a call, under which an open popup stays', async () => {
  const { queue, world, shown } = await evening();
  world.isCalled = true;
  queue.addPopup(item('leaveRoomWarning'));
  queue.startIfNeed();
  await vi.advanceTimersByTimeAsync(60_000);
  expect([shown(), queue.isBusy.get()]).toEqual([undefined, true]);

  world.isCalled = false;
  queue.startIfNeed();
  await vi.advanceTimersByTimeAsync(100);
  world.isCalled = true;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shown()).toBe('leaveRoomWarning');
});

describe('a page that a popup opens', () => {
  it('holds the others back until it is left, whichever way', async () => {
    const { queue, open, back, shown } = await evening();
    queue.addPopup(item('leaveRoomWarning'));
    queue.addPopup(item('leaveRoomTracking'));
    queue.showPopup();
    queue.hidePopup(false);
    open('RateInfoScreen');
    queue.startIfNeed();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(shown()).toBeUndefined();

    back();
    await vi.advanceTimersByTimeAsync(500);
    expect(shown()).toBeUndefined();
    await vi.advanceTimersByTimeAsync(100);
    expect(shown()).toBe('leaveRoomWarning');
  });

  it('holds nothing back when it never opens', async () => {
    const { queue, shown } = await evening();
    queue.addPopup(item('leaveRoomWarning'));
    queue.hidePopup(false);
    await vi.advanceTimersByTimeAsync(11_000);
    expect(shown()).toBe('leaveRoomWarning');
  });
});

describe('the queue', () => {
  it('waits after launch until the room has answered', async () => {
    const { queue, world, readAll } = phone();
    world.popups = [levelUp(1)];
    await queue.fetchPending();
    expect(await readAll()).toEqual([]);
    queue.hidePopup();
    expect(await readAll()).toEqual(['levelUp']);
  });

  it('passes over a popup whose view is missing', async () => {
    const { queue, world, readAll } = await evening();
    world.missingViews = ['rateMod', 'completeDaily'];
    await Promise.all([queue.checkNeedRateMod('r1'), queue.syncPopupRoom('r1')]);
    expect(await readAll()).toEqual(['completeRoadmap', 'quiz']);
  });

  it('keeps the first of two items with one id, and takes the id again once it is shown', async () => {
    const { queue, readAll } = await evening();
    const offer = (quiz_id: number): PopupItem => ({ id: 'QUIZ', roomId: '', type: 'quiz', extraData: { quiz_id } });
    queue.addPopup(offer(1));
    queue.addPopup(offer(2));
    queue.showPopup();
    expect(queue.shown.get()?.extraData).toEqual({ quiz_id: 1 });
    queue.addPopup(offer(3));
    expect(await readAll()).toEqual(['quiz', 'quiz']);
  });

  it('fetches again for an event that comes during a fetch, and shows no popup twice', async () => {
    const { queue, world, requests, readAll } = await evening();
    requests.getAllPopup.mockClear();
    world.popups = [levelUp(1)];
    const first = queue.fetchPending();
    world.popups = [levelUp(1), { popup_id: 2, type: UserPopupType.MOD_CANCELLED_TOPIC_REGISTRATION }];
    void queue.fetchPending();
    void queue.fetchPending();
    await first;
    expect(requests.getAllPopup).toHaveBeenCalledTimes(2);
    expect(await readAll()).toEqual(['scheduleCancelled', 'levelUp']);
    await queue.fetchPending();
    expect(await readAll()).toEqual([]);
  });
});

describe('signing out', () => {
  it('takes everything along, late answers too, and leaves the queue ready for the next learner', async () => {
    const { queue, world, learner, shown, readAll } = await evening();
    queue.addPopup(item('leaveRoomWarning'));
    queue.addPopup(item('leaveRoomTracking'));
    queue.showPopup();
    const page = vi.fn();
    queue.openAfterwards(page);
    world.popups = [levelUp(1)];
    let answer = () => {};
    learner.refresh.mockImplementationOnce(() => new Promise((resolve) => (answer = () => resolve(undefined))));
    void queue.syncPopupRoom('r1');
    await vi.advanceTimersByTimeAsync(10);

    queue.clear();
    expect(shown()).toBeUndefined();
    answer();
    expect(await readAll()).toEqual([]);
    expect(page).not.toHaveBeenCalled();

    world.popups = [levelUp(2)];
    world.isGlobal = true;
    await queue.fetchPending();
    expect(await readAll()).toEqual(['levelUpGlobal']);
  });

  it('asks nothing while nobody is signed in', async () => {
    const { queue, world, requests } = await evening();
    requests.getAllPopup.mockClear();
    world.isAuthorized = false;
    await queue.fetchPending();
    expect(requests.getAllPopup).not.toHaveBeenCalled();
  });
});
