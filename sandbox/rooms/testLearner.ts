import { randomUUID } from 'node:crypto';

import { connectAsync } from 'mqtt';
import type { MqttClient } from 'mqtt';
import { expect, onTestFinished, vi } from 'vitest';

import type { RoomReply } from '../../src/core/model/roomRecords.ts';
import { TestClient } from '../testClient.ts';

export const TEACHER = 501;
export const TOPIC = { moderator_id: TEACHER, role: 'user', topic_hash_tag_id: 1011 };

export function follow(service: string, id: number, password: string): Promise<MqttClient> {
  const options = { username: `user:${id}:device`, password, clean: false, clientId: randomUUID(), reconnectPeriod: 0 };
  return connectAsync(`${service.replace('http', 'ws')}/mqtt`, options);
}

/** A signed-in learner whose app follows the own events. */
export class TestLearner extends TestClient {
  id = 0;
  mqtt!: MqttClient;
  readonly events: { topic: string; payload: Record<string, unknown> }[] = [];

  async start(signIn: string): Promise<this> {
    const { refresh_token } = await this.signIn(signIn);
    this.id = (await this.get<{ id: number }>('/v1.2/users/me')).data.id;
    this.mqtt = await follow(this.url, this.id, refresh_token);
    onTestFinished(() => this.mqtt.endAsync(true));
    this.mqtt.on('message', (topic, payload) => this.events.push({ topic, payload: JSON.parse(String(payload)) }));
    await this.mqtt.subscribeAsync(`global/user/${this.id}/#`, { qos: 1 });
    return this;
  }

  /** The latest event of a topic, as soon as there is one. */
  hears = (wanted: string) =>
    vi.waitFor(() => {
      const event = this.events.findLast(({ topic }) => topic === wanted);
      if (!event) throw new Error(`${wanted} is not among ${this.events.map(({ topic }) => topic).join(', ')}`);
      return event.payload;
    }, 4000);

  current = () => this.get<RoomReply>('/v1.2/rooms/current');
  teacher = (fields: Record<string, unknown>) => this.post('/sandbox/teacher', fields);

  /** Asks for a lesson, is called, accepts and follows the room, as the app does. */
  async enter(): Promise<RoomReply> {
    expect(await this.post('/v1.2/rooms/hash-tag-request', TOPIC)).toMatchObject({ status: 200, error_code: 0 });
    return this.accept();
  }

  /** Takes up a call, also one that nobody has asked for. */
  async accept(): Promise<RoomReply> {
    const { id } = await this.hears(`global/user/${this.id}/room_calling`);
    const { data } = await this.post<RoomReply>('/v1.2/rooms/accept', { room_id: id });
    await this.mqtt.subscribeAsync([`room/${data.room.id}/#`, `chat/room/${data.room.id}/#`], { qos: 1 });
    return data;
  }
}
