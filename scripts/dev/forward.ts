import { once } from 'node:events';
import { request } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Socket } from 'node:net';
import { pipeline } from 'node:stream';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

import { FORBIDDEN, isForeignControl } from '../../sandbox/http/callers.ts';

const RETRY_MS = 100;

/** A connection to a server of this machine. One that is just starting is waited for. */
async function reach(port: number, { socket: caller }: IncomingMessage): Promise<Socket | undefined> {
  while (!caller.destroyed) {
    const socket = connect(port, '127.0.0.1');
    try {
      await once(socket, 'connect');
      return socket;
    } catch {
      await wait(RETRY_MS);
    }
  }
  return undefined;
}

/** Passes a request on as it came. Behind this door all seem to call from this machine, so that is judged here. */
export async function forward(port: number, asked: IncomingMessage, response: ServerResponse): Promise<void> {
  if (isForeignControl(asked)) return void response.writeHead(403).end(FORBIDDEN);
  const socket = await reach(port, asked);
  if (!socket) return;
  const { method, url: path } = asked;
  const headers = { ...asked.headers, connection: 'close' };
  const passed = request({ createConnection: () => socket, method, path, headers }, (reply) => {
    delete reply.headers.connection;
    response.writeHead(reply.statusCode ?? 502, reply.headers);
    pipeline(reply, response, () => undefined);
  });
  // A server that ends in the middle breaks the answer off, as it would without this one between.
  passed.on('error', () => response.destroy());
  response.on('close', () => passed.destroy());
  asked.pipe(passed);
}

/** Passes a WebSocket on. */
export async function forwardSocket(port: number, asked: IncomingMessage, stream: Duplex, head: Buffer): Promise<void> {
  const socket = await reach(port, asked);
  if (!socket) return;
  const { method, url, rawHeaders } = asked;
  const headers = rawHeaders.map((text, at) => (at % 2 === 0 ? `${text}: ` : `${text}\r\n`)).join('');
  socket.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
  socket.write(head);
  socket.pipe(stream).pipe(socket);
  const end = () => {
    socket.destroy();
    stream.destroy();
  };
  for (const side of [socket, stream]) side.on('error', end).on('close', end);
}
