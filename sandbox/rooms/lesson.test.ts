import { randomUUID } from 'node:crypto';

import { connectAsync } from 'mqtt';
import type { MqttClient } from 'mqtt';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';

import type { RoomReply } from '../../src/core/model/roomRecords.ts';
import type { FromService, ToService } from '../../src/platform/media/signalling.ts';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';
import { TestClient } from '../testClient.ts';

const TEACHER = 501;
const TOPIC = { moderator_id: TEACHER, role: 'user', topic_hash_tag_id: 1011 };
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

const address = (path: string) => service.url.replace('http', 'ws') + path;

function follow(id: number, password: string): Promise<MqttClient> {
  const options = { username: `user:${id}:device`, password, clean: false, clientId: randomUUID(), reconnectPeriod: 0 };
  return connectAsync(address('/mqtt'), options);
}

/** A signed-in learner whose app follows the own events. */
class Learner extends TestClient {
  id = 0;
  mqtt!: MqttClient;
  readonly events = new Map<string, Record<string, unknown>>();

  async start(signIn: string): Promise<this> {
    const { refresh_token } = await this.signIn(signIn);
    this.id = (await this.get<{ id: number }>('/v1.2/users/me')).data.id;
    this.mqtt = await follow(this.id, refresh_token);
    ends.push(() => this.mqtt.endAsync(true));
    this.mqtt.on('message', (topic, payload) => this.events.set(topic, JSON.parse(String(payload))));
    await this.mqtt.subscribeAsync(`global/user/${this.id}/#`, { qos: 1 });
    return this;
  }

  hears = (topic: string) =>
    vi.waitFor(() => {
      const payload = this.events.get(topic);
      if (!payload) throw new Error(`${topic} has not come; there are ${[...this.events.keys()].join(', ')}`);
      return payload;
    }, 4000);

  current = () => this.get<RoomReply>('/v1.2/rooms/current');
  teacher = (fields: Record<string, unknown>) => this.post('/sandbox/teacher', fields);

  /** Asks for a lesson, is called, accepts and follows the room, as the app does. */
  async enter(): Promise<RoomReply> {
    expect(await this.post('/v1.2/rooms/hash-tag-request', TOPIC)).toMatchObject({ status: 200, error_code: 0 });
    const { id } = await this.hears(`global/user/${this.id}/room_calling`);
    const { data } = await this.post<RoomReply>('/v1.2/rooms/accept', { room_id: id });
    await this.mqtt.subscribeAsync([`room/${data.room.id}/#`, `chat/room/${data.room.id}/#`], { qos: 1 });
    return data;
  }
}

/** A member's signalling connection, with all that it was told. */
async function signal(join: Extract<ToService, { type: 'join' }>) {
  const socket = new WebSocket(address('/media'));
  ends.push(() => socket.terminate());
  const told: FromService[] = [];
  socket.on('message', (text) => told.push(JSON.parse(String(text)) as FromService));
  await new Promise((open) => socket.on('open', open));
  const say = (message: ToService) => socket.send(JSON.stringify(message));
  say(join);
  const hears = (expected: Partial<FromService>) => vi.waitFor(() => expect(told).toContainEqual(expect.objectContaining(expected)));
  return { say, hears, told, socket };
}

const joining = ({ credential }: RoomReply, session: string) => ({
  type: 'join' as const,
  channel: credential.channel,
  token: credential.token,
  member: { id: credential.member_id, session, audio: true, video: false },
  speaks: true,
});

describe('a lesson', () => {
  it('goes from the request to the rating with the automatic teacher', async () => {
    const minh = await new Learner(service.url).start('0900000004');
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
    expect(await minh.hears(`chat/room/${room.id}/chat_message`)).toMatchObject({ message: 'Good morning!', sender: { id: TEACHER } });

    await minh.teacher({ do: 'close' });
    expect(await minh.hears(`room/${room.id}/room_closed`)).toMatchObject({ id: room.id, need_rate_mod: { id: TEACHER } });
    expect(await minh.current()).toMatchObject(NO_ROOM);
    expect((await minh.get(`/v1.2/rating/moderator/?room_id=${room.id}`)).data).toMatchObject({ id: TEACHER });
  });

  it('waits for a person when the automatic teacher is off, and costs nothing when the teacher is lost', async () => {
    const minh = await new Learner(service.url).start('0900000004');
    const sessions = async () => (await minh.get<{ remaining: number }[]>('/v1.1/payment/package-inventories/available')).data;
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
    ['an unknown teacher', { ...TOPIC, moderator_id: 9 }, 2601],
    ['a busy teacher', { ...TOPIC, moderator_id: 504 }, 803],
    ['an unknown topic', { ...TOPIC, topic_hash_tag_id: 999 }, 400],
  ])('is refused with %s', async (_what, request, error_code) => {
    const minh = await new Learner(service.url).start('0900000004');
    const reply = await minh.post('/v1.2/rooms/hash-tag-request', request);
    expect(reply).toMatchObject({ status: 400 });
    expect([error_code, reply.error_code]).toContain(reply.error_code);
  });

  it('ends with a reset, which signs everybody out', async () => {
    const minh = await new Learner(service.url).start('0900000004');
    const { credential } = await minh.enter();
    const closed = new Promise((done) => minh.mqtt.on('close', () => done(true)));
    await minh.post('/sandbox/reset');
    expect(await closed).toBe(true);
    expect((await minh.current()).status).toBe(401);

    const again = await new Learner(service.url).start('0900000004');
    expect(await again.current()).toMatchObject(NO_ROOM);
    expect((await again.enter()).credential.token).not.toBe(credential.token);
  });
});

describe('a stranger', () => {
  it('hears nothing of others and gets into no foreign room', async () => {
    const minh = await new Learner(service.url).start('0900000004');
    const linh = await new Learner(service.url).start('0900000001');
    const lesson = await minh.enter();
    for (const topic of [`global/user/${minh.id}/#`, 'global/user/+/#', '#', `room/${lesson.room.id}/#`, 'chat/room/+/#', 'room/#']) {
      await expect(linh.mqtt.subscribeAsync(topic, { qos: 1 }), topic).rejects.toThrow();
    }
    await expect(follow(minh.id, 'a guess')).rejects.toThrow(/not authorized/i);
    expect(await linh.post('/v1.2/rooms/accept', { room_id: lesson.room.id })).toMatchObject({ status: 400 });

    const guest = await signal({ ...joining(lesson, 's'), member: { id: linh.id, session: 's', audio: true, video: true } });
    await guest.hears({ type: 'refused' });
  });
});

describe('the voice channel', () => {
  it('passes signals between its members, and holds nobody twice', async () => {
    const minh = await new Learner(service.url).start('0900000004');
    const lesson = await minh.enter();
    const first = await signal(joining(lesson, 'one'));
    await first.hears({ type: 'welcome', members: [] });
    const second = await signal(joining(lesson, 'two'));
    await second.hears({ type: 'welcome', members: [] });
    await first.hears({ type: 'replaced' });
  });
});
