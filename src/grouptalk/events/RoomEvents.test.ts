import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { EVENT_EMITTER } from '@/core/events';
import type { UserRecord } from '@/core/model/records';
import { $toash, shownToast } from '@/core/notices';
import { getCurrentCommunityRoomAction, joinRoomAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeEvents } from '@/core/testing/FakeEvents';
import { FakeService } from '@/core/testing/FakeService';

import { RoomEvents } from './RoomEvents';

const ME = 4;
const HOST = 1;
const member = (user_id: number, role = 3) => {
  const [name, message] = [`N${user_id}`, `M${user_id}`];
  return { user_id, role, name, message, room_id: 'r' };
};
const room = { id: 'r', owner_id: HOST, speakers: [member(HOST, 1)], audiences: [member(ME), member(5)] };

const state = () => store.getState().groupTalk;
const ids = (members: { userId: number }[]) => members.map(({ userId }) => userId);
const toast = () => shownToast.get()?.text1;

let service: FakeService;
let channel: FakeEvents;
let done: string[];
let isInFront: boolean;
let events: RoomEvents;

async function enter(ownerId = HOST): Promise<void> {
  service.answer = () => ({ error_code: 0, data: { room: { ...room, owner_id: ownerId } } });
  await store.dispatch(joinRoomAction({ roomId: 'r' }));
  events.start();
  done = [];
}

beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.updateInfo({ id: ME } as UserRecord));
  shownToast.set(undefined);
  service = new FakeService();
  channel = new FakeEvents();
  done = [];
  isInFront = true;
  const note = (name: string) => (value?: unknown) => void done.push(value === undefined ? name : `${name} ${value}`);
  events = new RoomEvents({
    channel,
    voice: {
      onLeave: note('leave'),
      toggleAudio: async (isOn) => note('audio')(isOn),
      toggleVideo: async (isOn) => note('video')(isOn),
    },
    page: {
      isOpen: () => true,
      isInFront: () => isInFront,
      show: note('show'),
      close: note('close'),
      remove: note('remove'),
    },
    track: () => undefined,
  });
});

afterEach(() => {
  events.stop();
  vi.useRealTimers();
});

test('the microphone opens when the learner agrees to speak, and closes when they are made a listener', async () => {
  await enter();
  channel.send('community-room/member_request_speaking', member(ME));
  channel.send('community-room/member_accept_speaking', member(ME));
  expect([ids(state().speakers), ids(state().audiences)]).toEqual([[HOST, ME], [5]]);
  expect([state().listRaiseHandRequest, done]).toEqual([[], ['audio true']]);
  channel.send('community-room/move_speaker', member(ME));
  expect([ids(state().speakers), ids(state().audiences)]).toEqual([[HOST], [5, ME]]);
  expect(done.slice(1)).toEqual(['video false', 'audio false']);
});

test('nobody speaks and listens at once, and a learner who comes back as a listener is silent', async () => {
  await enter();
  channel.send('community-room/host_set_role_admin', member(5, 2));
  channel.send('community-room/member_accept_speaking', member(ME));
  channel.send('community-room/user_joined', member(ME));
  expect([ids(state().speakers), ids(state().audiences)]).toEqual([[HOST, 5], [ME]]);
  expect(done).toEqual(['audio true', 'video false', 'audio false']);
});

test('a camera that was forbidden during a cut goes off when the room is fetched anew', async () => {
  await enter();
  const look = async (allow_camera: boolean) => {
    const speakers = [{ ...member(ME), allow_camera }];
    service.answer = () => ({ error_code: 0, data: { room: { ...room, speakers, audiences: [] } } });
    await store.dispatch(getCurrentCommunityRoomAction());
  };
  await look(true);
  expect(done).toEqual([]);
  await look(false);
  expect(done).toEqual(['video false']);
});

test.each([
  ['the host is asked, and five seconds are kept', ME, 'M5', [5]],
  ['a listener only has it in the list', HOST, undefined, []],
])('somebody raises a hand: %s', async (_, ownerId, asked, raised) => {
  await enter(ownerId);
  channel.send('community-room/member_request_speaking', member(5));
  expect([toast(), state().memberRaiseHand, ids(state().listRaiseHandRequest)]).toEqual([asked, raised, [5]]);
  if (!asked) return;
  channel.send('community-room/user_joined', member(6));
  channel.send('community-room/user_joined', member(7));
  expect(toast()).toBe('M5');
  shownToast.get()?.props?.onAccept?.();
  expect([toast(), service.last.line]).toEqual(['M7', 'POST /v1.2/community-rooms/speaking-invitations/create']);
});

test.each([
  ['invited by another admin', 'invite_member_speaking', 5, 1],
  ['refused by another admin', 'host_reject_member', 5, 0],
  ['lowered again', 'member_cancel_request_speaking', 5, 1],
  ['removed', 'user_kicked', 5, 0],
  ['up while the learner led the room', 'host_remove_role_admin', ME, 1],
])('the question about a raised hand goes when it was %s', async (_, event, about, listed) => {
  await enter(ME);
  channel.send('community-room/member_request_speaking', member(5));
  channel.send('community-room/member_request_speaking', member(6));
  expect(toast()).toBe('M5');
  channel.send(`community-room/${event}`, member(about));
  expect(toast()).toBe(about === 5 ? 'M6' : 'M4');
  expect(ids(state().listRaiseHandRequest).filter((id) => id === 5)).toHaveLength(listed);
});

test('a second invitation replaces the first, and both go once the learner speaks', async () => {
  await enter();
  channel.send('community-room/invite_member_speaking', { ...member(ME), message: 'first' });
  channel.send('community-room/invite_member_speaking', { ...member(ME), message: 'last' });
  expect(toast()).toBe('last');
  channel.send('community-room/member_accept_speaking', member(ME));
  expect(toast()).toBe('M4');
});

test('toasts show the first and the last of many messages, none with an open chat or after the room', async () => {
  await enter();
  const sender = { id: 5, name: 'N5' };
  const say = (message: string) => channel.send('chat_message', { room_id: 'r', message, sender });
  ['one', 'two', 'three'].forEach(say);
  expect(shownToast.get()?.text2).toBe('one');
  vi.advanceTimersByTime(5000);
  expect(shownToast.get()?.text2).toBe('three');
  vi.advanceTimersByTime(5000);
  events.chat.setReading(true);
  say('read');
  expect(toast()).toBeUndefined();
  events.chat.setReading(false);
  say('four');
  say('five');
  events.stop();
  $toash.hide();
  vi.advanceTimersByTime(5000);
  expect(toast()).toBeUndefined();
});

test.each([true, false])('a removal ends voices, page and record, and is told (room in front: %s)', async (front) => {
  await enter();
  isInFront = front;
  const notices: unknown[] = [];
  const stop = EVENT_EMITTER.OPEN_MODAL_KICKED_USER.listen((request) => notices.push(request));
  channel.send('community-room/user_kicked', { user_id: ME, room_id: 'r' });
  stop();
  expect([done, state().infoRoom]).toEqual([['leave', 'remove'], undefined]);
  // Another page keeps the place, and the learner still reads it.
  expect([notices.length, toast() !== undefined]).toEqual(front ? [1, false] : [0, true]);
});

test("only the end of the learner's own room closes it, with the reason from the service", async () => {
  await enter();
  const words: string[] = [];
  const stop = EVENT_EMITTER.OPEN_MODAL_END_ROOM.listen((reason) => words.push(reason));
  const end = (community_room_id: string) => {
    channel.send('community-room/closed', { community_room_id, status: 2, reason: { en: 'Too late.' } });
    vi.advanceTimersByTime(1000);
  };
  end('another');
  expect(done).toEqual([]);
  end('r');
  stop();
  expect([done, state().infoRoom, words]).toEqual([['leave', 'close'], undefined, ['Too late.']]);
});

test('a new topic brings its outline or its slides, and its removal takes them away', async () => {
  await enter();
  const outlines = [{ id: 1, question: 'Q' }];
  service.answer = () => ({ error_code: 0, data: { id: 9, type: 2, outlines } });
  channel.send('community-room/topic_changed', { room_id: 'r', topic_id: 9 });
  await vi.waitFor(() => expect(state().outlines).toHaveLength(1));
  expect(state().infoRoom?.room.topicId).toBe(9);

  const current = { room: { ...room, topic_id: 8 }, content: { embed: '/slides' } };
  service.answer = ({ line }) => ({ error_code: 0, data: line.includes('topics') ? { id: 8, type: 4 } : current });
  channel.send('community-room/topic_changed', { room_id: 'r', topic_id: 8 });
  await vi.waitFor(() => expect(state().infoRoom?.content.embed).toBe('/slides'));
  expect(state().outlines).toEqual([]);

  channel.send('community-room/topic_changed', { room_id: 'r' });
  expect([state().infoRoom?.room.topicId, state().infoRoom?.content.embed]).toEqual([null, '']);
});
