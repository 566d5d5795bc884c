import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { ConnectionEvents, ConnectionOptions } from './brokerConnection';
import { eventNameOf } from './eventName';
import { MQTTChannel } from './MQTTChannel';

class Broker {
  clients: { options: ConnectionOptions; events: ConnectionEvents; filters: string[]; isOpen: boolean }[] = [];

  connect = async (options: ConnectionOptions, events: ConnectionEvents) => {
    const client = { options, events, filters: [] as string[], isOpen: true };
    this.clients.push(client);
    return {
      subscribe: (filter: string) => void client.filters.push(filter),
      unsubscribe: (filter: string) => void client.filters.splice(client.filters.indexOf(filter), 1),
      probe: () => undefined,
      end: () => void (client.isOpen = false),
    };
  };

  get newest() {
    const client = this.clients.at(-1);
    if (!client) throw new Error('Nobody has connected');
    return client;
  }
}

const LINH = { userId: 42, url: 'ws://broker' };
const BASE = ['global/user/42/#', 'community-room-lobby/#'];

let broker: Broker;
let token: string;
let heard: unknown[];
let channel: MQTTChannel;

beforeEach(async () => {
  vi.useFakeTimers();
  broker = new Broker();
  token = 'first';
  heard = [];
  let ids = 0;
  channel = new MQTTChannel({
    connect: broker.connect,
    password: () => token,
    deviceId: () => 'device',
    newId: () => `client-${++ids}`,
    track: (name) => heard.push(name),
  });
  channel.follow(LINH);
  await vi.advanceTimersByTimeAsync(0);
  broker.newest.events.connect();
});

afterEach(() => vi.useRealTimers());

it.each([
  ['global/user/42/room_calling', 'room_calling'],
  ['chat/room/981/message', 'chat_message'],
  ['room/981/message', 'message'],
  ['global/user/42/message', 'message'],
  ['community-room/77/user_joined', 'community-room/user_joined'],
  ['community-room-lobby/room_created', 'community-room/room_created'],
  ['global/user/42/', ''],
])('%s is the event "%s"', (topic, event) => expect(eventNameOf(topic)).toBe(event));

it('lets no broken listener or message keep an event from the others', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  channel.on('read', () => {
    throw new Error('broken');
  });
  const remove = channel.on('read', (payload) => heard.push(payload));
  const { message } = broker.newest.events;
  message('global/user/42/read', '{broken');
  message('global/user/42/read', '{"id":1}');
  remove();
  message('global/user/42/read', '{"id":2}');
  expect(heard).toEqual([{ id: 1 }]);
});

it('gives listeners what they can draw, and drops what is no such event', () => {
  const { message } = broker.newest.events;
  channel.on('member_joined', (payload) => heard.push(payload));
  channel.on('room_closed', (payload) => heard.push(payload));
  message('room/5/member_joined', '{"version":2,"moderator":{"id":7,"avatar":null}}');
  message('room/5/member_joined', '{"version":3,"members":[null,{"id":4}]}');
  for (const nothing of ['null', '[]', '"closed"', '{"id":null}']) message('room/5/room_closed', nothing);
  expect(heard).toMatchObject([
    { version: 2, moderator: { id: 7, name: '', avatar: '' } },
    { version: 3, members: [{ id: 4, name: '', avatar: '', allow_camera: false }] },
  ]);
});

it('comes back after a cut with the token of now, in its rooms, and tells it', async () => {
  channel.subscribe('room/5/#');
  channel.subscribe('room/6/#');
  channel.unsubscribe('room/6/#');
  const first = broker.newest;
  expect(first.filters).toEqual([...BASE, 'room/5/#']);
  for (const event of ['connected', 'ui_block_changed'] as const) channel.on(event, () => heard.push(event));

  first.events.close();
  first.events.error('gone');
  first.events.error('still gone');
  token = 'second';
  await vi.advanceTimersByTimeAsync(1000);
  expect(broker.clients).toHaveLength(2);
  expect(first.isOpen).toBe(false);
  broker.newest.events.connect();
  expect(broker.newest).toMatchObject({
    options: { password: 'second', clientId: 'client-1', username: 'user:42:device' },
    filters: [...BASE, 'room/5/#'],
  });
  expect(heard).toEqual(['MQTT_ERROR', 'connected', 'MQTT_RECONNECT_SUCCESS', 'ui_block_changed']);
});

it('whoever began without a network hears at its return that something may have changed', async () => {
  channel.on('ui_block_changed', () => heard.push('news'));
  channel.follow({ ...LINH, userId: 43 });
  await vi.advanceTimersByTimeAsync(0);
  channel.renew();
  await vi.advanceTimersByTimeAsync(0);
  broker.newest.events.connect();
  expect(heard).toContain('news');
});

it('listens to the newest connection only', async () => {
  const first = broker.newest;
  channel.on('read', (payload) => heard.push(payload));
  channel.subscribe('room/5/#');
  channel.follow({ ...LINH, userId: 43 });
  await vi.advanceTimersByTimeAsync(0);
  first.events.message('global/user/42/read', '{}');
  first.events.close();
  await vi.advanceTimersByTimeAsync(10_000);
  expect([heard, broker.clients.length, first.isOpen]).toEqual([[], 2, false]);
  broker.newest.events.connect();
  expect(broker.newest.filters).toEqual(['global/user/43/#', 'community-room-lobby/#']);
});

it('ends a connection that opens only after the learner has signed out', async () => {
  channel.follow({ ...LINH, userId: 43 });
  channel.follow(undefined);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(broker.clients.map(({ isOpen }) => isOpen)).toEqual([false, false]);
  expect(channel.getIsConnected()).toBe(false);
});
