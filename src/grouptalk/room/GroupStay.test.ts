import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { ERROR_CODE } from '@/core/model/errorCodes';
import type { UserRecord } from '@/core/model/records';
import { shownToast } from '@/core/notices';
import { State } from '@/core/State';
import { joinRoomAction, leaveCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeEvents } from '@/core/testing/FakeEvents';
import { FakeService } from '@/core/testing/FakeService';

import { GroupStay } from './GroupStay';

const ME = 1;
const MINUTE_MS = 60_000;
const encoded = (value: unknown) => btoa(JSON.stringify(value)).replace(/=/g, '');
const tokenFor = (seconds: number) => `a.${encoded({ exp: Math.floor(Date.now() / 1000) + seconds })}.c`;

let service: FakeService;
let channel: FakeEvents;
let isJoined: State<boolean>;
let joins: string[];
let left: number;
let lost: string[];
let stay: GroupStay;
let isOpen: boolean;

const answer = (token: string, speakers: number[] = []) => {
  const credential = { token, rtc_data: { livekit: { url: 'ws://here' } } };
  const room = { id: 'r', speakers: speakers.map((user_id) => ({ user_id })) };
  service.answer = () => ({ error_code: 0, data: { room, credential } });
};

async function enter(token = tokenFor(10_000)): Promise<void> {
  answer(token);
  await store.dispatch(joinRoomAction({ roomId: 'r' }));
  service.requests = [];
  stay.start();
}

beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.updateInfo({ id: ME } as UserRecord));
  shownToast.set(undefined);
  service = new FakeService();
  channel = new FakeEvents();
  isJoined = new State(false);
  joins = [];
  left = 0;
  lost = [];
  isOpen = true;
  stay = new GroupStay({
    channel,
    voice: {
      isJoined,
      onJoin: async ({ token }) => {
        joins.push(token);
        isJoined.set(true);
      },
      onLeave: () => void left++,
    },
    page: {
      isOpen: () => isOpen,
      isInFront: () => isOpen,
      show: vi.fn(),
      close: vi.fn(),
      remove: () => (isOpen = false),
    },
    noteLostRoom: (id) => void lost.push(id),
  });
});

afterEach(() => {
  stay.stop();
  vi.useRealTimers();
});

test('whoever leaves in the first second joins no voices, and hears no more events', async () => {
  await enter();
  expect(channel.topics).toHaveLength(3);
  await vi.advanceTimersByTimeAsync(999);
  stay.stop();
  await vi.advanceTimersByTimeAsync(MINUTE_MS);
  channel.send('connected', {});
  expect([joins, channel.topics, service.requests, left]).toEqual([[], [], [], 1]);
});

test('members who came in the first second are found by a second look, whose failure changes nothing', async () => {
  await enter();
  answer('second', [7]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(store.getState().groupTalk.speakers.map(({ userId }) => userId)).toEqual([7]);
  stay.stop();
  stay.start();
  service.answer = () => new Error('Offline');
  await vi.advanceTimersByTimeAsync(MINUTE_MS);
  expect([store.getState().groupTalk.speakers.length, isOpen]).toEqual([1, true]);
});

test('a learner who was removed in the first second leaves the page', async () => {
  await enter();
  service.answer = () => ({ error_code: ERROR_CODE.ROOM_RESUME_NOT_FOUND, data: null });
  await vi.advanceTimersByTimeAsync(1001);
  expect(isOpen).toBe(false);
});

test.each(['community-room/user_left', 'connected'])('whoever is in another room by now leaves: %s', async (event) => {
  await enter();
  await vi.advanceTimersByTimeAsync(1001);
  channel.send('community-room/user_left', { user_id: 4, room_id: 'r' });
  await vi.advanceTimersByTimeAsync(1);
  expect(isOpen).toBe(true);
  const credential = { token: 'b', rtc_data: { livekit: { url: 'ws://there' } } };
  service.answer = () => ({ error_code: 0, data: { room: { id: 'other' }, credential } });
  isJoined.set(false);
  channel.send(event, { user_id: ME, room_id: 'r' });
  await vi.advanceTimersByTimeAsync(1);
  expect([isOpen, joins.length]).toEqual([false, 1]);
});

test('with the connection the room is fetched anew, and voices that were lost are joined again', async () => {
  await enter();
  await vi.advanceTimersByTimeAsync(1000);
  channel.send('connected', {});
  await vi.advanceTimersByTimeAsync(0);
  expect(joins).toHaveLength(1);
  isJoined.set(false);
  answer('new');
  channel.send('connected', {});
  await vi.advanceTimersByTimeAsync(0);
  expect(joins[1]).toBe('new');
});

test('a toast tells that a room was lost, but not that the learner has left it', async () => {
  await enter();
  isOpen = false;
  void store.dispatch(leaveCommunityRoomAction({ communityRoomId: 'r' }));
  await vi.advanceTimersByTimeAsync(1);
  expect(shownToast.get()).toBeUndefined();
  stay.stop();
  isOpen = true;
  await enter();
  service.answer = () => ({ error_code: 1, data: null });
  channel.send('connected', {});
  await vi.advanceTimersByTimeAsync(1);
  expect([isOpen, shownToast.get()?.text1]).toEqual([false, 'Room connection lost, please re-enter later']);
  // The service may still count the learner in.
  expect(lost).toEqual(['r']);
});

test('a try to get the voices back ends the stay if the room is over, but not if there is no network', async () => {
  await enter();
  service.answer = () => new Error('Offline');
  await stay.retry();
  expect([joins.length, isOpen]).toEqual([1, true]);
  service.answer = () => ({ error_code: ERROR_CODE.ROOM_RESUME_NOT_FOUND, data: null });
  void stay.retry();
  await vi.advanceTimersByTimeAsync(1);
  expect(isOpen).toBe(false);
});

test.each([
  [1799, 1],
  [1801, 0],
])('after ten minutes a credential of %i seconds is renewed %i times', async (seconds, times) => {
  await enter(tokenFor(seconds));
  isJoined.set(true);
  await vi.advanceTimersByTimeAsync(5000);
  service.requests = [];
  await vi.advanceTimersByTimeAsync(10 * MINUTE_MS - 5000);
  expect(service.requests).toHaveLength(times);
});
