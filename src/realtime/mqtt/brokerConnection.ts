import type { IClientOptions } from 'mqtt';

import { steadyInterval } from '@/platform/steadyInterval';

export interface ConnectionOptions {
  url: string;
  clientId: string;
  username: string;
  password: string;
}

export interface ConnectionEvents {
  connect: () => void;
  close: () => void;
  error: (message: string) => void;
  message: (topic: string, payload: string) => void;
}

/** One connection to the broker; after its close the next one is made anew. */
export interface Connection {
  subscribe(topicFilter: string): void;
  unsubscribe(topicFilter: string): void;
  /** Asks for a sign of life; without one the connection closes. */
  probe(): void;
  end(): void;
}

export type Connect = (options: ConnectionOptions, events: ConnectionEvents) => Promise<Connection>;

/** The broker gives a silent client up after one and a half times this. */
const KEEP_ALIVE_SECONDS = 60;
const CONNECTS_WITHIN_MS = 4000;
const ANSWERS_WITHIN_MS = 2500;
/** More in one go would make a flood of events felt on the screen. */
const SLICE_MS = 8;

export const connectToBroker: Connect = async ({ url, ...identity }, events) => {
  const { default: mqtt } = await import('mqtt');
  const options: IClientOptions = {
    ...identity,
    // The broker keeps what arrives while the device is away for a moment.
    clean: false,
    keepalive: KEEP_ALIVE_SECONDS,
    connectTimeout: CONNECTS_WITHIN_MS,
    reconnectPeriod: 0,
    // With its own one the client gives every connection up at once, from the device's first sleep to the next reload.
    timerVariant: steadyInterval,
  };
  const client = mqtt.connect(url, options);
  client.on('connect', events.connect);
  client.on('close', events.close);
  client.on('error', ({ message }) => events.error(message));
  client.on('message', (topic, payload) => events.message(topic, payload.toString()));

  let sliceStart = 0;
  client.handleMessage = (_packet, done) => {
    if (performance.now() - sliceStart < SLICE_MS) return done();
    setTimeout(() => {
      sliceStart = performance.now();
      done();
    });
  };

  let heardAt = 0;
  client.on('packetreceive', () => {
    heardAt = Date.now();
  });

  return {
    subscribe: (topicFilter) => void client.subscribe(topicFilter, { qos: 1 }, () => undefined),
    unsubscribe: (topicFilter) => void client.unsubscribe(topicFilter, () => undefined),
    probe() {
      if (!client.connected) return;
      const asked = Date.now();
      client.sendPing();
      setTimeout(() => {
        if (client.connected && heardAt < asked) client.stream.destroy();
      }, ANSWERS_WITHIN_MS);
    },
    end: () => void client.end(true),
  };
};
