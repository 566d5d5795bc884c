/*
 * Drives group rooms over three connections: HTTP for what people do, MQTT topics for what members
 * are told, and a WebSocket for voice and video. A test usually creates a room, joins it, and
 * passes the data of the join's reply to `listen`, which needs the room id and token in it. Events
 * of a room reach a learner only after `join` has subscribed, so everybody joins before the action
 * that is checked.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';

import type { CommunityRoom, JoinedCommunityRoom, ServerChatMessage } from '../src/core/model/records.ts';
import type { FromService } from '../src/platform/media/signalling.ts';
import { TestLearner } from './rooms/testLearner.ts';
import { app, service } from './testService.ts';

const LINH = '0900000001';
const MINH = '0900000004';
/**
 * The refusal for somebody who is in a group room and wants a lesson; it is matched in part, so
 * its message does not matter.
 */
const BUSY = { status: 400, error_code: 305 };

const sockets: WebSocket[] = [];
// `splice(0)` empties the shared list while handing over its sockets, so the next test starts with
// none. `terminate` cuts them off without a closing handshake.
afterEach(() => sockets.splice(0).forEach((socket) => socket.terminate()));

const start = (signIn: string) => new TestLearner(service.url).start(signIn);

/**
 * Creating a room does not put its host inside; the host has to join like everybody else.
 */
const create = async (host: TestLearner, fields: object = {}) => {
  const { data } = await host.post<{ id: string }>('/v1.2/community-rooms/create', { topic_title: 'Tea', ...fields });
  return data.id;
};

/** Joins as the app does, and follows what happens inside. */
async function join(learner: TestLearner, community_room_id: string, password?: string) {
  const reply = await learner.post<JoinedCommunityRoom>('/v1.2/community-rooms/join', { community_room_id, password });
  // A refused join subscribes to nothing and returns its reply for the test to check. The `#`
  // covers every event of the room.
  if (reply.status === 200) await learner.mqtt.subscribeAsync(`community-room/${community_room_id}/#`, { qos: 1 });
  return reply;
}

/** Goes into the voice and video with what the reply of a join says. */
async function listen({ room, credential }: JoinedCommunityRoom) {
  const socket = new WebSocket(credential.rtc_data.livekit.url);
  sockets.push(socket);
  // This array is returned while it still grows, so tests read its last entry later to see what
  // the service has said since.
  const told: FromService[] = [];
  // The listener is set before the socket opens, so no early message is missed.
  socket.on('message', (text) => told.push(JSON.parse(String(text)) as FromService));
  await new Promise((open) => socket.on('open', open));
  // The token has three parts divided by dots, and the middle one is base64url JSON. Its `sub` is
  // the learner's id as text, which the join message must repeat as a number and as the session.
  const payload = Buffer.from(credential.token.split('.')[1] ?? '', 'base64url').toString();
  const { sub } = JSON.parse(payload) as { sub: string };
  const member = { id: Number(sub), session: sub, audio: false, video: false };
  socket.send(JSON.stringify({ type: 'join', channel: room.id, token: credential.token, member, speaks: true }));
  // The first message may also be a refusal, so this returns for a token that no longer works,
  // too.
  await vi.waitFor(() => expect(told.length).toBeGreaterThan(0));
  return told;
}

describe('a group room', () => {
  it('moves a listener to the speakers, and puts out for good whom the host removes', async () => {
    const [linh, minh] = await Promise.all([start(LINH), start(MINH)]);
    const id = await create(linh);
    const room = { community_room_id: id };
    const host = (await join(linh, id)).data;
    const { data } = await join(minh, id);
    const event = (name: string) => linh.hears(`community-room/${id}/${name}`);

    await minh.post('/v1.2/community-rooms/raise-hands/create', room);
    const request = await event('member_request_speaking');
    expect(request).toMatchObject({ ...room, room_id: id, user_id: minh.id, name: 'Minh', level: 2401 });
    const { data: hands } = await linh.get(`/v1.2/community-rooms/raise-hands?community_room_id=${id}`);
    // The raised hand in the list has the same id as the event that announced it.
    expect(hands).toMatchObject([{ id: request.id, user_id: minh.id }]);

    const target = { ...room, target_user_id: minh.id };
    await linh.post('/v1.2/community-rooms/speaking-invitations/create', target);
    const invitation = { user_id: minh.id, message: 'Linh invites you to speak.' };
    expect(await event('invite_member_speaking')).toMatchObject(invitation);
    await minh.post('/v1.2/community-rooms/speaking-invitations/accept', room);
    const speaker = { user_id: minh.id, name: 'Minh', country: 'VN', role: 3 };
    expect(await event('member_accept_speaking')).toMatchObject(speaker);
    const { data: current } = await linh.get<JoinedCommunityRoom>('/v1.2/community-rooms/current');
    // Arrays must match in length here: exactly two speakers, the host first, and no raised hand
    // left once the invitation is accepted.
    expect(current.room).toMatchObject({ speakers: [{ user_id: linh.id }, speaker], member_raise_hand: [] });

    // Both must be in the voices before the removal, or there would be no connection to end and
    // nobody to be told of it.
    const hostHears = await listen(host);
    const minhHears = await listen(data);
    await linh.post('/v1.2/community-rooms/kick-member', target);
    await vi.waitFor(() => expect(minhHears.at(-1)).toMatchObject({ type: 'refused' }));
    expect(hostHears.at(-1)).toMatchObject({ type: 'left', id: minh.id, lost: false });
    // The token from Minh's earlier join is used again: being removed also ends its use, and the
    // refusal is the only message.
    expect(await listen(data)).toMatchObject([{ type: 'refused' }]);
    expect(await join(minh, id)).toMatchObject({ status: 400, error_code: 3514 });

    expect(await minh.hears(`community-room/${id}/user_kicked`)).toMatchObject({ user_id: minh.id });
    await linh.post('/v1.2/community-rooms/change-topic', room);
    await event('topic_changed');
    // Minh's MQTT connection is still open and subscribed. Once the host has heard the new topic,
    // the last event on Minh's side must still be the removal.
    expect(minh.events.at(-1)?.topic).toBe(`community-room/${id}/user_kicked`);
  });

  it('lets nobody stay in its voices who has left, or whose room is over', async () => {
    const [linh, minh] = await Promise.all([start(LINH), start(MINH)]);
    const [id, other] = [await create(linh), await create(minh)];
    await join(minh, other);
    const hears = [await listen((await join(linh, id)).data), await listen((await join(minh, id)).data)];
    // Minh can be in one group room at a time: joining Linh's has closed the room that Minh had
    // opened and was alone in.
    expect((await linh.get(`/v1.2/community-rooms/${other}`)).status).toBe(400);
    await minh.post('/v1.2/community-rooms/leave', { community_room_id: id });
    // Their other windows learn it, too.
    expect(await minh.hears(`community-room/${id}/user_left`)).toMatchObject({ user_id: minh.id });
    await linh.post('/v1.2/community-rooms/leave', { community_room_id: id, end_room: true });
    // The order is Linh, then Minh. Minh's voice ends by leaving, Linh's by ending the room, and
    // both are told the same way.
    await vi.waitFor(() => expect(hears.map((told) => told.at(-1)?.type)).toEqual(['refused', 'refused']), 5000);
    expect(await join(minh, id)).toMatchObject({ status: 400, message: 'This room has ended.' });
  });

  it('starts up to 15 minutes before its time, with a password as it was typed', async () => {
    const [linh, minh] = await Promise.all([start(LINH), start(MINH)]);
    const inMinutes = (minutes: number) => Math.floor(Date.now() / 1000) + minutes * 60;
    const later = await create(linh, { schedule_at: inMinutes(20) });
    // 20 minutes ahead is more than 15, so even the host is turned away; the 14 minutes below are
    // near enough.
    expect(await join(linh, later)).toMatchObject({ status: 400, error_code: 3502 });

    // The lobby must be subscribed to before the room is created, or its event would be missed.
    await minh.mqtt.subscribeAsync('community-room-lobby/#', { qos: 1 });
    const id = await create(linh, { schedule_at: inMinutes(14), type: 2, password: ' my tea ' });
    const created = await minh.hears('community-room-lobby/room_created');
    // The lobby event goes to everybody, so its join button is off, while the host's own request
    // for the same room shows it on.
    expect(created.room).toMatchObject({ id, buttons: [{ action: 'join', is_enable: false }] });
    expect((await linh.get(`/v1.2/community-rooms/${id}`)).data).toMatchObject({ buttons: [{ is_enable: true }] });
    // The right password does not help yet: others get in only after the host's join has started
    // the room.
    expect(await join(minh, id, ' my tea ')).toMatchObject({ status: 400, error_code: 3502 });

    await join(linh, id);
    const started = await minh.hears('community-room-lobby/room_started');
    expect(started.room).toMatchObject({ id, speakers: [{ user_id: linh.id }], buttons: [{ is_enable: true }] });
    // Without its outer spaces the password is a different one and is refused.
    expect(await join(minh, id, 'my tea')).toMatchObject({ status: 400, error_code: 3517 });
    expect(await join(minh, id, ' my tea ')).toMatchObject({ status: 200, error_code: 0 });
  });

  it('keeps its members from lessons, also from one that calls them', async () => {
    const minh = await start(MINH);
    await minh.post('/sandbox/teacher', { do: 'offer', learner: MINH });
    const { id: room_id } = await minh.hears(`global/user/${minh.id}/room_calling`);
    // The teacher's call is already ringing when Minh joins the group room, so accepting it must
    // be checked again at that moment.
    await join(minh, await create(minh));
    expect(await minh.post('/v1.2/rooms/accept', { room_id })).toMatchObject(BUSY);
    expect(await minh.post('/v1.2/rooms/request', { moderator_id: 501 })).toMatchObject(BUSY);
  });

  it('changes its slides for everybody', async () => {
    const [linh, minh] = await Promise.all([start(LINH), start(MINH)]);
    const id = await create(linh, { topic_id: 43 });
    expect((await join(linh, id)).data.content.embed).toBe('');
    await join(minh, id);
    await linh.post('/v1.2/community-rooms/change-topic', { community_room_id: id, topic_id: 33 });
    expect(await minh.hears(`community-room/${id}/topic_changed`)).toMatchObject({ topic_id: 33 });
    const { data } = await minh.get<JoinedCommunityRoom>('/v1.2/community-rooms/current');
    expect(data.content.embed).toContain('topic=33');
    // The slides' page has no learner's token.
    expect(await app.get(`/v1.2/community-rooms/${id}/slides/33/0`)).toMatchObject({ status: 200 });
    // Slides are served only for the topic that the room has now: 33 is open, and 43 closed with
    // the change.
    expect(await app.get(`/v1.2/community-rooms/${id}/slides/43/0`)).toMatchObject({ status: 400 });
  });
});

it('lists three pages of rooms, the running ones first, and plays their other members', async () => {
  await app.signIn(LINH);
  const rooms: CommunityRoom[] = [];
  const sizes: number[] = [];
  // Each reply's `next` replaces the query for the following page, and a missing one ends the
  // loop.
  for (let next = 'limit=10'; next;) {
    const { data, meta } = await app.get<CommunityRoom[]>(`/v1.2/community-rooms/list?filter_type=0&${next}`);
    rooms.push(...data);
    sizes.push(data.length);
    next = meta?.next ?? '';
  }
  expect(sizes).toHaveLength(3);
  expect(new Set(rooms.map(({ id }) => id)).size).toBe(rooms.length);
  const firstPlanned = rooms.findIndex(({ status }) => status === 0);
  // From the first planned room on, no running one may follow. Without a planned room the index
  // would be -1, the slice would hold just the last, running room, and the check would fail.
  expect(rooms.slice(firstPlanned).every(({ status }) => status === 0)).toBe(true);

  const [room] = rooms;
  const as = { id: 1111, method: 'POST', path: '/v1.2/community-rooms/join', body: { community_room_id: room?.id } };
  // Controls reply without the envelope, so the joined room is found directly in the answer.
  expect(await app.post('/sandbox/as', as)).toMatchObject({ room: { id: room?.id } });
  const { data } = await app.get<CommunityRoom>(`/v1.2/community-rooms/${room?.id}`);
  expect(data.audiences.at(-1)).toMatchObject({ user_id: 1111 });
});

it('has people who take part: hosts invite, speakers hum and write, new rooms get visitors who speak', async () => {
  const [linh, minh] = await Promise.all([start(LINH), start(MINH)]);
  const own = await create(linh);
  await join(linh, own);

  const { data } = await join(minh, '5f0000000000000100000000');
  const minhHears = await listen(data);
  const { id: room_id } = data.room;
  const raiseHand = () => minh.post('/v1.2/community-rooms/raise-hands/create', { community_room_id: room_id });
  await raiseHand();
  // Raising a hand twice is no error; the second reply only says that it is still up.
  expect(await raiseHand()).toMatchObject({ status: 200, message: 'Your hand is still up.' });
  await minh.post('/v1.1/chat/messages', { room_id, message: 'Hello!', nonce: '1' });
  // Nobody in this test sends the invitation: the room's host does it in answer to the raised
  // hand.
  const invitation = await minh.hears(`community-room/${data.room.id}/invite_member_speaking`);
  expect(invitation).toMatchObject({ user_id: minh.id, message: 'Mai invites you to speak.' });
  // Messages of other types become empty lists, which `flatMap` drops, leaving the ids of those
  // who came into the voices.
  expect(minhHears.flatMap((told) => (told.type === 'joined' ? told.member.id : []))).toContain(1101);
  const { data: chat } = await minh.get<ServerChatMessage[]>(`/v1.1/chat/messages?room_id=${room_id}`);
  expect(chat.map(({ message }) => message)).toEqual(['Hi! How was your day?', 'Hello!']);
  const { data: note } = await minh.post('/v1.2/users/save-messages', { room_id, content: chat[0]?.message });
  // Only the room and the text were sent; the service adds the topic and the host's name from the
  // room.
  expect(note).toMatchObject({ topic_title: data.room.topic_title, moderator_name: 'Mai' });

  // Nobody was asked into Linh's room, so this visitor came without help, and accepts the
  // invitation below in the same way.
  const { user_id } = await linh.hears(`community-room/${own}/user_joined`);
  const target = { community_room_id: own, target_user_id: user_id };
  await linh.post('/v1.2/community-rooms/speaking-invitations/create', target);
  expect(await linh.hears(`community-room/${own}/member_accept_speaking`)).toMatchObject({ user_id });
});
