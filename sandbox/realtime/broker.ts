import type { IncomingMessage } from 'node:http';

import { Aedes } from 'aedes';
import type { Client } from 'aedes';
import { createWebSocketStream } from 'ws';
import type { WebSocket } from 'ws';

import { toText } from '../http/reply.ts';
import type { World } from '../world/world.ts';
import { mayFollow, mayHear } from './topicRights.ts';

const USER = /^user:(\d+):/;

/** Passes the world's events on to the apps, over MQTT. Apps only listen: nobody publishes here but the service. */
export class Broker {
  private readonly world: World;
  private readonly learners = new WeakMap<Client, number>();
  private readonly stopListening: () => void;
  private readonly broker: Promise<Aedes>;

  /** `origin` completes the addresses of pictures in the events. */
  constructor(world: World, origin: string) {
    this.world = world;
    this.broker = this.start();
    this.stopListening = world.events.on((topic, payload) => {
      void this.broker.then((broker) =>
        broker.publish(
          { cmd: 'publish', topic, payload: toText(payload, origin), qos: 1, retain: false, dup: false },
          () => undefined,
        ),
      );
    });
  }

  connect(socket: WebSocket, request: IncomingMessage): void {
    const stream = createWebSocketStream(socket);
    // The broker writes a packet in several parts: the browser gets them as one message.
    stream._writev = (parts, done) => stream._write(Buffer.concat(parts.map(({ chunk }) => chunk)), 'binary', done);
    // A browser that goes away breaks its stream; the broker has then done with it already.
    stream.on('error', () => stream.destroy());
    void this.broker.then((broker) => broker.handle(stream, request));
  }

  async close(): Promise<void> {
    this.stopListening();
    const broker = await this.broker;
    await new Promise<void>((done) => broker.close(done));
  }

  private start(): Promise<Aedes> {
    return Aedes.createBroker({
      authenticate: (client, username, password, done) => {
        const learnerId = Number(USER.exec(username ?? '')?.[1]);
        const known = this.world.sessions.learnerOfRefresh(password?.toString() ?? '') === learnerId;
        if (known) {
          this.learners.set(client, learnerId);
          client.conn.once('close', this.world.presence.enter(learnerId));
        }
        done(null, known);
      },
      authorizeSubscribe: (client, subscription, done) => {
        const allowed = mayFollow(this.world, this.learners.get(client) ?? 0, subscription.topic);
        done(null, allowed ? subscription : null);
      },
      authorizeForward: (client, packet) =>
        mayHear(this.world, this.learners.get(client) ?? 0, packet.topic, packet.payload) ? packet : null,
      authorizePublish: (_client, _packet, done) => done(new Error('Apps do not publish')),
    });
  }
}
