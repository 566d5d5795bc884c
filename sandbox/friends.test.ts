/*
 * Checks what learners see of each other through the service's HTTP API and its MQTT events. The
 * tests that use the shared `app` client sign it in as Minh first; a second person gets a client
 * of their own, or a `TestLearner` where events or an open app matter. The numbers in paths and
 * bodies are user ids: 1001 is Linh, 1004 Minh and 1006 Hoa. Linh's account is deleted in one test
 * and signed in again in later ones, so the world must not carry over between tests.
 */
import { describe, expect, it } from 'vitest';

import type {
  ChatChannel,
  ClassHistoryRecord,
  FriendRow,
  InboxNotification,
  OwnRelationStats,
  ServerChatMessage,
} from '../src/core/model/records.ts';
import { TestLearner } from './rooms/testLearner.ts';
import { TestClient } from './testClient.ts';
import { app, service } from './testService.ts';

const LINH = '0900000001';
const MINH = '0900000004';
const HOA = '0900000006';
const RELATION = '/v1.1/relation';
const CHANNELS = '/v1.1/chat/channels';

/**
 * A separate client keeps its own sign-in, so `app` can stay Minh while the other person acts.
 */
async function openAs(learner: string): Promise<TestClient> {
  const client = new TestClient(service.url);
  await client.signIn(learner);
  return client;
}

/**
 * Follows `meta.next`, a ready query string, until a reply has none. Pages stay separate arrays so
 * that a caller can count them before flattening.
 */
async function everyPage<T>(path: string, next = ''): Promise<T[][]> {
  const { data, meta } = await app.get<T[]>(`${path}?${next}`);
  return [data, ...(meta?.next ? await everyPage<T>(path, meta.next) : [])];
}

it.each([
  `${RELATION}/friends/me`,
  `${RELATION}/friend-requests/list-receive`,
  `${RELATION}/friend-requests/list-sent`,
  `${RELATION}/favorite-moderator/list-favorite`,
  CHANNELS,
  '/v1.2/room-history/user-histories',
  '/v1.2/topic-registrations/booking-histories',
  '/v1.2/rating/user-level-histories',
])('Minh reads %s on more than one page, each row once and newest first', async (path) => {
  await app.signIn(MINH);
  const pages = await everyPage<{ id?: number; moderator_id?: number; created_at?: number; start_at?: number }>(path);
  expect(pages.length).toBeGreaterThan(1);
  const rows = pages.flat();
  // Favourite teachers may carry `moderator_id` in place of `id`. A row repeated on two pages
  // makes the set smaller than the list.
  expect(new Set(rows.map(({ id, moderator_id }) => id ?? moderator_id)).size).toBe(rows.length);
  const times = rows.map((row) => row.created_at ?? row.start_at ?? 0);
  // The copy matters, because `sort` works in place and would otherwise reorder the list under
  // test. Equal times keep their order and pass.
  expect(times).toEqual([...times].sort((a, b) => b - a));
});

describe('a friendship', () => {
  it('is asked for, accepted and ended, and both see the same', async () => {
    await app.signIn(MINH);
    const hoa = await openAs(HOA);
    const waiting = async () => (await app.get<OwnRelationStats>(`${RELATION}/stats/me`)).data.friend_receive_count;
    // The pair is Minh's view of Hoa, then Hoa's view of Minh. It goes from [3, 0] when Hoa asks,
    // to [1, 1] once accepted, to [5, 5] after the end.
    const states = async () => [
      (await app.get<{ status: number }>(`${RELATION}/stats/1006`)).data.status,
      (await hoa.get<{ status: number }>(`${RELATION}/stats/1004`)).data.status,
    ];
    // Minh has other requests waiting from the start, so the counts are compared with this one and
    // not with fixed numbers.
    const before = await waiting();
    expect((await hoa.get(`${RELATION}/friends/me`)).data).toEqual([]);
    await hoa.post(`${RELATION}/friend-requests/create`, { id: 1004 });
    expect(await states()).toEqual([3, 0]);
    expect(await waiting()).toBe(before + 1);
    const [news] = (await app.get<InboxNotification[]>('/v1.1/user/notifications')).data;
    expect(news).toMatchObject({ read_at: null, url: 'tavo://relation/friend-requests/receive' });

    // The request is accepted by the id of the person who asked, not by an id of the request.
    await app.post(`${RELATION}/friend-requests/accept`, { id: 1006 });
    expect(await states()).toEqual([1, 1]);
    expect(await waiting()).toBe(before);
    const members = [{ id: 1006, type: 'user' }];
    const { data: talk } = await app.post<{ channel_id: string }>('/v1.1/chat/channels', { type: 'direct', members });
    // Each message gets its own nonce, so the refusal of the second cannot come from repeating the
    // first. What changed between them is the friendship.
    const write = (nonce: string) =>
      app.post('/v1.1/chat/channels/messages', { channel_id: talk.channel_id, message: 'Hello', nonce });
    expect(await write('a')).toMatchObject({ status: 200 });
    await hoa.post(`${RELATION}/friends/unfriend`, { id: 1004 });
    expect(await states()).toEqual([5, 5]);
    expect(await write('b')).toMatchObject({ status: 400 });
  });

  it('is found by a part of the name, with its accents or without', async () => {
    await app.signIn(MINH);
    const find = async (word: string) => {
      const { data } = await app.get<FriendRow[]>(`${RELATION}/friends/me?keyword=${encodeURIComponent(word)}`);
      return data.map(({ name }) => name);
    };
    // Case and accents are ignored, and the word may run across a space. Unicode does not split
    // "đ" into a letter and a mark, so removing marks alone would not find this name.
    expect(await find('duc a')).toEqual(['Đức Anh']);
    expect(await find('tuyết')).toEqual(['Ánh Tuyết']);
  });

  it('ends with the account, which nobody finds any more', async () => {
    await app.signIn(MINH);
    const linh = await openAs(LINH);
    const friends = async () => (await app.get<OwnRelationStats>(`${RELATION}/stats/me`)).data.friend_count;
    const before = await friends();
    await linh.post('/v1.2/users/delete-identity');
    expect(await friends()).toBe(before - 1);
    expect((await app.get<ChatChannel[]>(CHANNELS)).data.map(({ channel_name }) => channel_name)).not.toContain('Linh');
    expect((await app.get('/v1.2/users/1001')).status).toBe(400);
    const again = { email_phone: LINH, phone_code: '+84', password: 'tavo-practice' };
    expect((await linh.post('/v1.2/auth/login', again)).status).toBe(400);
  });
});

it('two friends with open apps are online for each other, and both hear a message at once', async () => {
  // Minh starts first, so the status can be seen at 0 before Linh's app opens and at 1 after.
  const minh = await new TestLearner(service.url).start(MINH);
  const online = async () => {
    const { data } = await minh.get(`${CHANNELS}/direct-1001-1004`);
    return (data as { my_participant_status: { online_status: number } }).my_participant_status.online_status;
  };
  expect(await online()).toBe(0);
  const linh = await new TestLearner(service.url).start(LINH);
  expect(await online()).toBe(1);
  const message = { channel_id: 'direct-1001-1004', nonce: '1', message: 'Tea?', message_type: 0 };
  await minh.post(`${CHANNELS}/messages`, message);
  // Each person listens on the topic with their own id, so the sender gets the message back as
  // well.
  expect(await linh.hears('global/user/1001/message')).toMatchObject(message);
  expect(await minh.hears('global/user/1004/message')).toMatchObject(message);
  // The forced end closes the connection without waiting for messages under way. The service
  // notices a moment later, hence the polling.
  await linh.mqtt.endAsync(true);
  await expect.poll(online).toBe(0);
});

it('a friend who is away answers on coming back', async () => {
  await app.signIn(MINH);
  const channels = (await app.get<ChatChannel[]>(CHANNELS)).data;
  const away = channels.find(({ channel_name }) => channel_name === 'Ploy');
  const { data: detail } = await app.get(`${CHANNELS}/${away?.channel_id}`);
  expect(detail).toMatchObject({ my_participant_status: { online_status: 0 } });
  const newest = async () => {
    const path = `${CHANNELS}/messages?channel_id=${away?.channel_id}&limit=1`;
    return (await app.get<ServerChatMessage[]>(path)).data[0]?.sender.name;
  };
  const message = { channel_id: away?.channel_id, nonce: '1', message: 'How are you?', message_type: 0 };
  await app.post(`${CHANNELS}/messages`, message);
  // That no answer comes cannot be polled for, so the test waits long enough for an early one to
  // show itself. Minh's message must still be the newest.
  await new Promise((done) => setTimeout(done, 2300));
  expect(await newest()).toBe('Minh');
  await app.post('/sandbox/presence', { learner: 'Ploy', online: true });
  await expect.poll(newest, { timeout: 4000 }).toBe('Ploy');
});

it('lessons can be heard by others only as long as the learner allows it', async () => {
  await app.signIn(MINH);
  const linh = await openAs(LINH);
  const lessons = async () => (await linh.get<ClassHistoryRecord[]>('/v1.2/user-histories/recent?user_id=1004')).data;
  const listen = async () => {
    // Listens to the newest lesson in the list and returns both what the list promises and what
    // the service then does, since the two must agree.
    const [lesson] = await lessons();
    const { status } = await linh.post('/v1.2/room-history/user-histories/listen', { history_id: lesson?.id });
    return [lesson?.allowed_to_listen, status];
  };
  expect(await listen()).toEqual([true, 200]);
  await app.post('/v1.2/users/setting', { public_histories: 1 });
  expect((await lessons()).some(({ allowed_to_listen }) => allowed_to_listen)).toBe(false);
  // Linh still knows the lesson's id, so hiding it in the list is not enough: the request itself
  // must be refused.
  expect(await listen()).toEqual([false, 400]);
  await app.post('/v1.2/users/setting', { public_histories: 2 });
  expect(await listen()).toEqual([true, 200]);
});

it('the note for teachers stays until another one comes, or an empty one', async () => {
  await app.signIn(MINH);
  await app.post('/v1.2/users/setting', { room_note_ids: [2], about_student: 'I have a cold.' });
  // The note is left out here and stays, while the list of `room_note_ids` is replaced as a whole.
  const { data } = await app.post('/v1.2/users/setting', { room_note_ids: [2, 4] });
  expect(data).toMatchObject({ room_notes: [{ id: 2 }, { id: 4 }], user_note: 'I have a cold.' });
  const { data: cleared } = await app.post('/v1.2/users/setting', { room_note_ids: [2, 4], about_student: '' });
  expect(cleared).toMatchObject({ room_notes: [{ id: 2 }, { id: 4 }], user_note: '' });
});
