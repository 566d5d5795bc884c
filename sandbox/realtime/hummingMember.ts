import { randomUUID } from 'node:crypto';

import type { RoomCredential } from '../../src/core/model/roomRecords.ts';
import type { ChannelMember, FromService, ToService } from '../../src/platform/media/signalling.ts';
import { FRAME_MS, humming } from './hum.ts';
import { HummedConnection } from './hummedConnection.ts';

interface Manner {
  /** How high the voice is; 1 is the automatic teacher's. */
  pitch: number;
  /** Where in the tune it begins, from 0 to 1. */
  startsAt: number;
  /** Who is to hear it. */
  humsTo: (memberId: number) => boolean;
}

const PING_MS = 1500;

const ALONE: Manner = { pitch: 1, startsAt: 0, humsTo: () => true };

/** Somebody's voice: a member of the channel like any other, who hums a little tune now and then. */
export class HummingMember {
  private readonly credential: RoomCredential;
  private readonly manner: Manner;
  private session = '';
  private readonly song: NodeJS.Timeout;
  private readonly pings = setInterval(() => this.say({ type: 'ping' }), PING_MS).unref();
  private readonly socket: WebSocket;
  /** Those who hear it, by member id. */
  private readonly listeners = new Map<number, { session: string; connection: HummedConnection }>();

  constructor(origin: string, credential: RoomCredential, manner = ALONE) {
    this.credential = credential;
    this.manner = manner;
    this.song = this.hum();
    this.socket = new WebSocket(`${origin.replace(/^http/, 'ws')}/media`);
    this.socket.onopen = () => this.join();
    this.socket.onmessage = ({ data }) => {
      // A learner who goes in the middle of it leaves a broken negotiation behind.
      this.hear(JSON.parse(String(data)) as FromService).catch(() => undefined);
    };
  }

  close(): void {
    clearInterval(this.song);
    clearInterval(this.pings);
    this.socket.close();
    for (const id of this.listeners.keys()) this.forget(id);
  }

  private say(message: ToService): void {
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(message));
  }

  private join(): void {
    for (const id of this.listeners.keys()) this.forget(id);
    this.session = randomUUID();
    const { channel, token, member_id: id } = this.credential;
    const member = { id, session: this.session, audio: true, video: false };
    this.say({ type: 'join', channel, token, member, speaks: true });
  }

  private async hear(message: FromService): Promise<void> {
    if (message.type === 'refused') this.close();
    if (message.type === 'joined') this.greet(message.member);
    if (message.type === 'welcome') await Promise.all(message.members.map((member) => this.meet(member)?.offer()));
    if (message.type !== 'signal' && message.type !== 'left') return;
    const id = message.type === 'signal' ? message.from : message.id;
    const listener = this.listeners.get(id);
    if (listener?.session !== message.session) return;
    if (message.type === 'signal') await listener.connection.hear(message);
    else if (!message.lost) this.forget(id);
  }

  /** Who comes back in the same session goes on with the connection of before, unless a long cut has ended it here. */
  private greet(member: ChannelMember): void {
    const listener = this.listeners.get(member.id);
    if (listener?.session !== member.session) this.meet(member);
    else if (!listener.connection.isConnected) this.join();
  }

  private meet({ id: to, session: toSession }: ChannelMember): HummedConnection | undefined {
    if (!this.manner.humsTo(to)) return undefined;
    this.forget(to);
    const address = { type: 'signal', to, session: this.session, toSession } as const;
    const connection = new HummedConnection((description) => this.say({ ...address, description }));
    this.listeners.set(to, { session: toSession, connection });
    return connection;
  }

  private forget(id: number): void {
    this.listeners.get(id)?.connection.close();
    this.listeners.delete(id);
  }

  /** Sends as many frames as time has passed: timers are never quite punctual. */
  private hum(): NodeJS.Timeout {
    const frames = humming(this.manner.pitch);
    const start = performance.now();
    const ahead = Math.round(this.manner.startsAt * frames.length);
    let time = 0;
    return setInterval(() => {
      for (; time * FRAME_MS < performance.now() - start; time += 1) {
        const frame = frames[(time + ahead) % frames.length];
        if (frame) for (const { connection } of this.listeners.values()) connection.play(frame, time);
      }
    }, FRAME_MS).unref();
  }
}
