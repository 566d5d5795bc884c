import { connectAsync } from 'mqtt';
import type { MqttClient } from 'mqtt';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { PRACTICE_PASSWORD } from '../world/practiceLearners.ts';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';

const TEACHER = 501;
const TOPIC_ENTRY = 1011;

interface Event {
  topic: string;
  payload: Record<string, unknown>;
}

let service: Service;
let clients: MqttClient[] = [];

beforeEach(async () => {
  service = await startService({ port: 0, quiet: true });
});

afterEach(async () => {
  await Promise.all(clients.map((client) => client.endAsync(true)));
  clients = [];
  await service.close();
});

async function send(method: string, path: string, body?: unknown, token?: string) {
  const reply = await fetch(service.url + path, {
    method,
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return { status: reply.status, ...((await reply.json()) as { error_code: number; message: string; data: any }) };
}

const control = (name: string, body: unknown = {}) => send('POST', `/sandbox/${name}`, body);

/** A learner with a running app: signed in and following the own events. */
async function learner(signIn: string) {
  const login = await send('POST', '/v1.2/auth/login', { email_phone: signIn, phone_code: '+84', password: PRACTICE_PASSWORD });
  const { token, user } = login.data;
  const events: Event[] = [];
  const mqtt = await connectAsync(`${service.url.replace('http', 'ws')}/mqtt`, {
    username: `user:${user.id}:device`,
    password: token.refresh_token,
    clean: false,
    clientId: crypto.randomUUID(),
    reconnectPeriod: 0,
  });
  clients.push(mqtt);
  mqtt.on('message', (topic, payload) => events.push({ topic, payload: JSON.parse(String(payload)) }));
  await mqtt.subscribeAsync(`global/user/${user.id}/#`, { qos: 1 });
  return {
    id: user.id as number,
    mqtt,
    events,
    get: (path: string) => send('GET', `/v1.2${path}`, undefined, token.access_token),
    post: (path: string, body: unknown = {}) => send('POST', `/v1.2${path}`, body, token.access_token),
    heard: (name: string) => vi.waitFor(() => {
      const event = events.findLast(({ topic }) => topic.endsWith(`/${name}`));
      if (!event) throw new Error(`No event ${name} yet`);
      return event.payload;
    }, 3000),
  };
}
