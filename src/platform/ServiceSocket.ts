import { network } from './network';
import { serviceAddress } from './serviceAddress';

const PINGS_EVERY_MS = 1500;
/** Longer silence than this is a dead connection. */
const LOST_AFTER_MS = 4000;
/** Doubled with every failure: a browser makes whoever has failed often wait, also when the network is back. */
const RETRIES_AFTER_MS = 700;
const RETRIES_WITHIN_MS = 5000;

interface Handlers<In, Out> {
  /** Gives the first message of every new connection. `silence`: milliseconds since the service was last heard. */
  greet: (silence: number) => Out;
  hear: (message: In) => void;
  /** The connection is gone; another one follows by itself until `close`. */
  lost?: () => void;
}

const addressOf = (path: string): string => serviceAddress(path).href.replace(/^http/, 'ws');

/**
 * A connection to the service, made again after every cut. A network that is cut tells a WebSocket nothing, so silence
 * counts: each `ping` is answered. The network's return is told.
 */
export class ServiceSocket<In extends { type: string }, Out extends { type: string }> {
  private socket: WebSocket | undefined;
  private heardAt = 0;
  private failures = 0;
  private pings: ReturnType<typeof setInterval> | undefined;
  private retry: ReturnType<typeof setTimeout> | undefined;
  private path: string;
  private handlers: Handlers<In, Out>;
  private stopWatching: () => void;

  constructor(path: string, handlers: Handlers<In, Out>) {
    this.path = path;
    this.handlers = handlers;
    this.connect();
    this.stopWatching = network.onReturn(this.comeBack);
  }

  send(message: Out | { type: 'ping' }): void {
    if (this.socket?.readyState === WebSocket.OPEN) this.socket.send(JSON.stringify(message));
  }

  close(): void {
    this.stopWatching();
    this.drop();
  }

  /** The first try may still come too early: the next one then must not wait for long. */
  private comeBack = (): void => {
    this.failures = 0;
    this.connect();
  };

  private connect = (): void => {
    this.drop();
    const socket = new WebSocket(addressOf(this.path));
    this.socket = socket;
    const startedAt = Date.now();
    socket.onopen = () => {
      this.failures = 0;
      this.send(this.handlers.greet(Date.now() - this.heardAt));
    };
    socket.onmessage = ({ data }) => {
      this.heardAt = Date.now();
      const message = JSON.parse(String(data)) as In;
      if (message.type !== 'pong') this.handlers.hear(message);
    };
    socket.onclose = () => this.lose();
    this.pings = setInterval(() => {
      if (Date.now() - Math.max(startedAt, this.heardAt) > LOST_AFTER_MS) this.lose();
      else this.send({ type: 'ping' });
    }, PINGS_EVERY_MS);
  };

  private lose(): void {
    this.drop();
    this.retry = setTimeout(this.connect, Math.min(RETRIES_AFTER_MS * 2 ** this.failures++, RETRIES_WITHIN_MS));
    this.handlers.lost?.();
  }

  /** What an abandoned connection still says concerns nobody. */
  private drop(): void {
    clearInterval(this.pings);
    clearTimeout(this.retry);
    const { socket } = this;
    this.socket = undefined;
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.close();
  }
}
