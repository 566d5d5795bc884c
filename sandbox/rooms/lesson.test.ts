import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';

import type { RoomReply } from '../../src/core/model/roomRecords.ts';
import type { FromService, ToService } from '../../src/platform/media/signalling.ts';
import type { FromPushService } from '../../src/platform/push/types.ts';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';
import { follow, TEACHER, TestLearner, TOPIC } from './testLearner.ts';

const NO_ROOM = { status: 200, error_code: 307 };

let service: Service;
const ends: (() => unknown)[] = [];

beforeEach(async () => {
  service = await startService({ port: 0, quiet: true });
});

afterEach(async () => {
  for (const end of ends.splice(0)) await end();
  await service.close();
});

/** A WebSocket that has said its first message, with all that it was told. */
async function connect<Told extends { type: string }>(path: string, greeting: object) {
  const socket = new WebSocket(service.url.replace('http', 'ws') + path);
  ends.push(() => socket.terminate());
  const told: Told[] = [];
  socket.on('message', (text) => told.push(JSON.parse(String(text)) as Told));
  await new Promise((open) => socket.on('open', open));
  socket.send(JSON.stringify(greeting));
  const hears = (type: Told['type']) =>
    vi.waitFor(() => {
      const message = told.find((item) => item.type === type);
      if (!message) throw new Error(`No "${type}" has come`);
      return message;
    }, 4000);
  return { hears, told };
}

function signal({ credential }: RoomReply, session: string, id = credential.member_id) {
  const { channel, token } = credential;
  const member = { id, session, audio: true, video: false };
  const join: ToService = { type: 'join', channel, token, member, speaks: true };
  return connect<FromService>('/media', join);
}

describe('a lesson', () => {
  it('goes from the request to the rating with the automatic teacher', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    expect(await minh.current()).toMatchObject(NO_ROOM);
    const { room } = await minh.enter();
    expect(room.moderator).toBeUndefined();

    await minh.hears(`global/user/${minh.id}/room_started`);
    const { data } = await minh.current();
    expect(data.room).toMatchObject({ id: room.id, status: 1, moderator: { id: TEACHER } });
    expect(data.room.end_at! * 1000).toBeGreaterThan(Date.now());

    await minh.teacher({ do: 'restrict' });
    const update = await minh.hears(`room/${room.id}/member_status_changed`);
    expect(update).toMatchObject({ members: [{ id: minh.id, restricted_talking: true, allow_camera: true }] });
    expect(update.version).toBeGreaterThan(data.room.version);

    await minh.teacher({ do: 'message', text: 'Good morning!' });
    const message = await minh.hears(`chat/room/${room.id}/chat_message`);
    expect(message).toMatchObject({ message: 'Good morning!', sender: { id: TEACHER } });

    await minh.teacher({ do: 'close' });
    const closed = await minh.hears(`room/${room.id}/room_closed`);
    expect(closed).toMatchObject({ id: room.id, need_rate_mod: { id: TEACHER } });
    expect(await minh.current()).toMatchObject(NO_ROOM);
    expect((await minh.get(`/v1.2/rating/moderator/?room_id=${room.id}`)).data).toMatchObject({ id: TEACHER });
  });

  it('waits for a person when the automatic teacher is off, and costs nothing when the teacher is lost', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const sessions = async () => (await minh.get('/v1.1/payment/package-inventories/available')).data;
    const before = await sessions();
    await minh.teacher({ auto: false });
    await minh.post('/v1.2/rooms/hash-tag-request', TOPIC);
    expect((await minh.get('/v1.2/rooms/current-calling')).data).toBeNull();
    await minh.teacher({ do: 'offer' });
    const { id } = await minh.hears(`global/user/${minh.id}/room_calling`);
    await minh.post('/v1.2/rooms/accept', { room_id: id });
    await minh.teacher({ do: 'join' });
    expect(await sessions()).not.toEqual(before);
    await minh.teacher({ do: 'close', reason_code: 'mod_out' });
    expect(await sessions()).toEqual(before);
    expect((await minh.get(`/v1.2/rating/moderator/?room_id=${id}`)).data).toBeNull();
  });

  it.each([
    ['the learner', (minh: TestLearner, room_id: string) => minh.post('/v1.2/rooms/leave', { room_id })],
    ['the teacher', (minh: TestLearner) => minh.teacher({ do: 'close' })],
  ])('that %s ends at once teaches nothing, and can be rated all the same', async (_who, end) => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const { room } = await minh.enter();
    await minh.hears(`global/user/${minh.id}/room_started`);
    await end(minh, room.id);
    const { data } = await minh.get(`/v1.2/rooms/room-completion-info/?room_id=${room.id}`);
    expect(data).toEqual({ is_room_completed: false, is_completed: false, objectives: [] });
    expect((await minh.get(`/v1.2/rating/moderator/?room_id=${room.id}`)).data).toMatchObject({ id: TEACHER });
  });

  it('rings on the device of a learner who did not ask', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    await minh.post('/v1.1/user/push/register', { fcm_token: 'browser' });
    const device = await connect<FromPushService>('/push', { type: 'listen', token: 'browser' });
    await minh.teacher({ do: 'offer', learner: '0900000004' });
    const push = await device.hears('message');
    const data = push.type === 'message' ? push.message.data : undefined;
    expect(data).toMatchObject({ action: 'ACCEPT_SCHEDULE_ROOM' });
    const { room_id } = JSON.parse(data?.action_data ?? '') as { room_id: string };
    expect((await minh.post<RoomReply>('/v1.2/rooms/accept', { room_id })).data.room.id).toBe(room_id);
  });

  it('is still looked for when the refusal of an earlier call comes late', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    await minh.teacher({ auto: false });
    await minh.teacher({ do: 'offer', learner: minh.id });
    const { id } = await minh.hears(`global/user/${minh.id}/room_calling`);
    await minh.post('/v1.2/rooms/hash-tag-request', TOPIC);
    await minh.post('/v1.2/rooms/reject', { room_id: id });
    expect(await minh.teacher({ do: 'offer' })).toMatchObject({ status: 200 });
  });

  it.each([
    ['an unknown teacher', { moderator_id: 9 }, 2601],
    ['a teacher who is busy', { moderator_id: 504 }, 803],
    ['an unknown topic', { topic_hash_tag_id: 999 }, 404],
  ])('is refused with %s', async (_what, fields, error_code) => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const reply = await minh.post('/v1.2/rooms/hash-tag-request', { ...TOPIC, ...fields });
    expect(reply).toMatchObject({ status: 400, error_code });
  });

  it('ends with a reset, which signs everybody out', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const { credential } = await minh.enter();
    const closed = new Promise((done) => minh.mqtt.on('close', () => done(true)));
    await minh.post('/sandbox/reset');
    expect(await closed).toBe(true);
    expect((await minh.current()).status).toBe(401);

    const again = await new TestLearner(service.url).start('0900000004');
    expect(await again.current()).toMatchObject(NO_ROOM);
    expect((await again.enter()).credential.token).not.toBe(credential.token);
  });
});

describe('a stranger', () => {
  it('hears nothing of others and gets into no foreign room', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const linh = await new TestLearner(service.url).start('0900000001');
    const lesson = await minh.enter();
    const { id } = lesson.room;
    const topics = [`global/user/${minh.id}/#`, 'global/user/+/#', '#', `room/${id}/#`, 'chat/room/+/#', 'room/#'];
    for (const topic of topics) {
      await expect(linh.mqtt.subscribeAsync(topic, { qos: 1 }), topic).rejects.toThrow();
    }
    await expect(follow(service.url, minh.id, 'a guess')).rejects.toThrow(/not authorized/i);
    expect(await linh.post('/v1.2/rooms/accept', { room_id: lesson.room.id })).toMatchObject({ status: 400 });

    const guest = await signal(lesson, 'guest', linh.id);
    await guest.hears('refused');
  });
});

describe('the voice channel', () => {
  it('brings the learner and the automatic teacher together, and holds nobody twice after a cut', async () => {
    const minh = await new TestLearner(service.url).start('0900000004');
    const lesson = await minh.enter();
    const first = await signal(lesson, 'one');
    const offer = await first.hears('signal');
    expect(offer).toMatchObject({ from: TEACHER, toSession: 'one', description: { type: 'offer' } });
    expect(first.told.map(({ type }) => type)).toEqual(['welcome', 'joined', 'signal']);

    const second = await signal(lesson, 'two');
    expect(await second.hears('welcome')).toMatchObject({ members: [{ id: TEACHER, audio: true }] });
    await first.hears('replaced');
  });
});
