import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { WebSocket } from 'ws';

import { isLocalOrigin } from '../http/localOrigin.ts';
import type { World } from '../world/world.ts';
import { Broker } from './broker.ts';
import { connectPushes } from './connectPushes.ts';
import { giveVoice } from './giveVoice.ts';
import { MediaRelay } from './media.ts';

const LARGEST_MESSAGE = 1024 * 1024;

/**
 * Serves the WebSockets: `/mqtt` the events, `/media` the signalling of voice and video, `/push` the pushes. `origin`
 * completes the addresses of pictures in what they send.
 */
export function startRealtime(server: Server, world: World, origin: string): { close(): Promise<void> } {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  const broker = new Broker(world, origin);
  const media = new MediaRelay(world);
  const services: Record<string, (socket: WebSocket, request: IncomingMessage) => void> = {
    '/mqtt': (socket, request) => broker.connect(socket, request),
    '/media': (socket) => media.connect(socket),
    '/push': (socket) => connectPushes(world, socket, origin),
  };
  giveVoice(world, origin);
  // After a reset nothing of earlier connections holds: apps connect anew.
  world.rooms.watch((change) => {
    if (change !== 'reset') return;
    broker.reset();
    sockets.clients.forEach((socket) => socket.close());
  });

  server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    const serve = services[request.url?.split('?')[0] ?? ''];
    if (!serve || !isLocalOrigin(request.headers.origin)) return void stream.end('HTTP/1.1 404 Not Found\r\n\r\n');
    sockets.handleUpgrade(request, stream, head, (socket) => {
      // A connection that breaks tells so, and closes by itself.
      socket.on('error', () => undefined);
      serve(socket, request);
    });
  });

  return {
    async close() {
      world.rooms.clear();
      sockets.clients.forEach((socket) => socket.terminate());
      await broker.close();
    },
  };
}
