import { forgetQuestions } from '@/core/http';
import { Latest } from '@/core/Latest';
import { fill } from '@/core/model/blank';
import { Signal } from '@/platform/Signal';
import type { Track } from '@/shell/tracking';
import { TavoTrackingEventName } from '@/shell/tracking/eventNames';

import type { Connect, Connection } from './brokerConnection';
import { eventNameOf } from './eventName';
import { MQTTDebugRelay } from './MQTTDebugRelay';
import type { EventName } from './MQTTTopic';
import { type Payload, PAYLOADS } from './payloads';
import { type EventChannel, MQTTTopic } from './types';

export interface Account {
  userId: number;
  /** Address of the broker. */
  url: string;
}

export interface ChannelNeighbours {
  connect: Connect;
  /** The refresh token as it is stored at this moment. */
  password: () => string;
  deviceId: () => string;
  newId: () => string;
  track: Track;
}

const RETRIES_AFTER_MS = 1000;
/** A service that stays away for longer is asked less often. */
const LATER_RETRIES_AFTER_MS = 3000;
const QUICK_RETRIES = 30;
/** During a lesson a connection that died silently is noticed within seconds. */
const PROBES_EVERY_MS = 2500;

/** Undefined for what is no message of the service. */
function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** One connection for the signed-in learner; every message becomes a named event. */
export class MQTTChannel implements EventChannel {
  private neighbours: ChannelNeighbours;
  private signals = new Map<string, Signal<unknown>>();
  private filters = new Set<string>();
  private account: (Account & { clientId: string }) | undefined;
  private connection: Connection | undefined;
  private latest = new Latest();
  private isConnected = false;
  /** There was a connection before, or no network: nobody knows what was missed. */
  private mayHaveMissed = false;
  private failures = 0;
  private hasReportedError = false;
  private retry: ReturnType<typeof setTimeout> | undefined;
  private probes: ReturnType<typeof setInterval> | undefined;

  constructor(neighbours: ChannelNeighbours) {
    this.neighbours = neighbours;
  }

  /** Connects for this learner; without one the channel is closed. */
  follow(account: Account | undefined): void {
    if (account?.userId === this.account?.userId && account?.url === this.account?.url) return;
    if (account?.userId !== this.account?.userId) this.forget();
    this.mayHaveMissed = false;
    this.account = account && { ...account, clientId: this.neighbours.newId() };
    if (account) void this.connect();
    else this.disconnect();
  }

  on<Event extends EventName>(event: Event, listener: (payload: Payload<Event>) => void): () => void {
    let signal = this.signals.get(event);
    if (!signal) this.signals.set(event, (signal = new Signal()));
    return signal.listen(listener as (payload: unknown) => void);
  }

  subscribe(topicFilter: string): void {
    this.filters.add(topicFilter);
    this.probes ??= setInterval(() => this.connection?.probe(), PROBES_EVERY_MS);
    if (this.isConnected) this.connection?.subscribe(topicFilter);
  }

  unsubscribe(topicFilter: string): void {
    if (!this.filters.delete(topicFilter)) return;
    if (this.filters.size === 0) this.stopProbing();
    if (this.isConnected) this.connection?.unsubscribe(topicFilter);
  }

  onReconnect(): void {
    if (!this.account) return;
    if (this.isConnected) this.connection?.probe();
    else if (this.retry) void this.connect();
  }

  /** The network is back: what still looks like a connection is none, or has missed what everybody must hear. */
  renew = (): void => {
    this.mayHaveMissed = true;
    void this.connect();
  };

  manualPushEvent(event: EventName): void {
    this.dispatch(event, {});
  }

  getIsConnected = (): boolean => this.isConnected;

  private async connect(): Promise<void> {
    this.disconnect();
    const { account, neighbours } = this;
    if (!account) return;
    const isCurrent = this.latest.ask();
    const ifCurrent =
      <Arguments extends unknown[]>(act: (...values: Arguments) => void) =>
      (...values: Arguments) =>
        void (isCurrent() && act(...values));
    try {
      const connection = await neighbours.connect(
        {
          url: account.url,
          clientId: account.clientId,
          username: `user:${account.userId}:${neighbours.deviceId()}`,
          password: neighbours.password(),
        },
        {
          connect: ifCurrent(() => this.connected(account.userId)),
          close: ifCurrent(() => this.lost('[MQTT] Closed')),
          error: ifCurrent((message: string) => this.failed(message)),
          message: ifCurrent((topic: string, payload: string) => this.receive(topic, payload)),
        },
      );
      if (isCurrent()) this.connection = connection;
      else connection.end();
    } catch (error) {
      if (isCurrent()) this.failed(String(error));
    }
  }

  private disconnect(): void {
    this.latest.withdraw();
    clearTimeout(this.retry);
    this.retry = undefined;
    this.isConnected = false;
    this.connection?.end();
    this.connection = undefined;
  }

  private connected(userId: number): void {
    forgetQuestions();
    const { mayHaveMissed } = this;
    this.isConnected = this.mayHaveMissed = true;
    this.failures = 0;
    this.hasReportedError = false;
    for (const filter of [`global/user/${userId}/#`, 'community-room-lobby/#', ...this.filters]) {
      this.connection?.subscribe(filter);
    }
    this.dispatch(MQTTTopic.connected, '{"connected":true}');
    if (!mayHaveMissed) return;
    this.neighbours.track(TavoTrackingEventName.MQTT_RECONNECT_SUCCESS);
    this.manualPushEvent(MQTTTopic.uiBlockChanged);
  }

  private failed(message: string): void {
    // One report tells of the whole time without a connection.
    if (!this.hasReportedError) {
      this.hasReportedError = true;
      this.neighbours.track(TavoTrackingEventName.MQTT_ERROR, { message });
    }
    this.lost(`[MQTT] Error ${message}`);
  }

  private lost(reason: string): void {
    this.isConnected = false;
    if (this.retry) return;
    MQTTDebugRelay.send(reason);
    this.retry = setTimeout(
      () => void this.connect(),
      this.failures++ < QUICK_RETRIES ? RETRIES_AFTER_MS : LATER_RETRIES_AFTER_MS,
    );
  }

  private receive(topic: string, text: string): void {
    const event = eventNameOf(topic);
    if (!event) return;
    const payload = fill(PAYLOADS[event as keyof typeof PAYLOADS] ?? {}, parsed(text));
    if (!payload) return;
    forgetQuestions();
    this.dispatch(event, payload);
  }

  /** Everybody who listens has heard it when this returns. */
  dispatch(event: string, payload: unknown): void {
    MQTTDebugRelay.send(event, payload);
    this.signals.get(event)?.emit(payload);
  }

  /** Rooms belong to the learner who was in them. */
  private forget(): void {
    this.filters.clear();
    this.stopProbing();
  }

  private stopProbing(): void {
    clearInterval(this.probes);
    this.probes = undefined;
  }
}
