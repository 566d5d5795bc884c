import { beforeEach, expect, test, vi } from 'vitest';

import { ERROR_CODE } from '@/core/model/errorCodes';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { isLeaving, joinRoom, leaveRoom, mayBeInside, withdrawJoin } from './entrance';
import { leaveRequests } from './leaveRequests';

const isOpen = vi.hoisted(() => ({ room: false, lobby: true }));
vi.mock('@/shell/router', () => ({
  $router: { isMounted: (name: string) => (name === 'GroupTalkScreen' ? isOpen.lobby : isOpen.room) },
}));

const window = new EventTarget();
vi.stubGlobal('addEventListener', window.addEventListener.bind(window));
vi.stubGlobal('removeEventListener', window.removeEventListener.bind(window));

const OFFLINE = new Error('Offline');
const refusal = { error_code: ERROR_CODE.COMMUNITY_ROOM_INVALID_PASSWORD, message: 'No.', data: null };
const yes = (id: string) => ({ error_code: 0, data: { room: { id, speakers: [], audiences: [] } } });

let service: FakeService;
const current = () => store.getState().groupTalk.infoRoom?.room.id;
/** As "join a", "leave a", "end a". */
const asked = () =>
  service.requests.map(({ line, body }) => {
    const { community_room_id, end_room } = body as { community_room_id: string; end_room?: boolean };
    return `${end_room ? 'end' : line.replace(/.*\//, '')} ${community_room_id}`;
  });
const settled = () => new Promise((resolve) => setTimeout(resolve));
async function networkReturns() {
  service.answer = ({ line }) => (line.endsWith('join') ? yes('a') : { error_code: 0, data: null });
  window.dispatchEvent(new Event('online'));
  await settled();
}

beforeEach(() => {
  session.end();
  session.start({ access_token: 'a', refresh_token: 'r' });
  isOpen.room = false;
  isOpen.lobby = true;
  service = new FakeService();
  service.answer = ({ line }) => (line.endsWith('join') ? yes('a') : { error_code: 0, data: null });
});

test('many presses make one join', async () => {
  expect(await Promise.all([joinRoom('a'), joinRoom('a'), joinRoom('b')])).toEqual(['joined', 'failed', 'failed']);
  expect([asked(), current()]).toEqual([['join a'], 'a']);
  service.answer = () => refusal;
  expect(await joinRoom('b')).toBe('refused');
  isOpen.room = true;
  withdrawJoin();
  expect([asked(), current()]).toEqual([['join a', 'join b'], 'a']);
});

test('whoever leaves the lobby before the answer is taken out of the room', async () => {
  const answer = later<ReturnType<typeof yes>>();
  service.answer = () => answer.promise;
  const outcome = joinRoom('a');
  await settled();
  withdrawJoin();
  answer.give(yes('a'));
  expect([await outcome, current()]).toEqual(['failed', undefined]);
  expect(asked()).toEqual(['join a', 'leave a']);
});

test('so is whoever leaves the lobby before the room has opened, or after the answer was lost', async () => {
  await joinRoom('a');
  withdrawJoin();
  service.answer = () => OFFLINE;
  expect([await joinRoom('b'), current()]).toEqual(['lost', undefined]);
  await settled();
  service.requests = [];
  withdrawJoin();
  await settled();
  await networkReturns();
  expect([asked(), isLeaving()]).toEqual([['leave b', 'leave b'], false]);
});

test('after a lost answer the service is asked again; without the lobby the learner leaves instead', async () => {
  service.answer = ({ line }) => (line.endsWith('current') ? yes('a') : OFFLINE);
  expect([await joinRoom('a'), current()]).toEqual(['joined', 'a']);
  expect([await joinRoom('b'), mayBeInside()]).toEqual(['lost', true]);
  isOpen.lobby = false;
  expect([await joinRoom('c'), mayBeInside(), isLeaving()]).toEqual(['lost', false, true]);
  await settled();
  await networkReturns();
  expect(isLeaving()).toBe(false);
});

test('whoever leaves without a network is taken out of the room later, once', async () => {
  service.answer = () => OFFLINE;
  await leaveRoom('a', true);
  await settled();
  // The next start of the app.
  leaveRequests.send();
  await settled();
  expect(isLeaving()).toBe(true);
  service.requests = [];
  await networkReturns();
  expect([asked(), isLeaving()]).toEqual([['end a'], false]);
  window.dispatchEvent(new Event('online'));
  expect(service.requests).toHaveLength(1);
});

test('whoever goes back into a room is not taken out of it by an earlier leaving', async () => {
  service.answer = () => OFFLINE;
  await leaveRoom('a');
  await settled();
  service.requests = [];
  service.answer = ({ line }) => (line.endsWith('join') ? yes('a') : { error_code: 0, data: null });
  expect(await joinRoom('a')).toBe('joined');
  await networkReturns();
  expect([asked(), isLeaving()]).toEqual([['leave a', 'join a'], false]);
});

test('requests of one learner are not sent for the next one', async () => {
  service.answer = () => OFFLINE;
  await leaveRoom('a');
  await settled();
  const answer = later<ReturnType<typeof yes>>();
  service.answer = () => answer.promise;
  const outcome = joinRoom('b');
  session.end();
  session.start({ access_token: 'b', refresh_token: 'r' });
  service.requests = [];
  answer.give(yes('b'));
  expect(await outcome).toBe('failed');
  await networkReturns();
  expect([asked(), isLeaving(), current()]).toEqual([[], false, undefined]);
});
