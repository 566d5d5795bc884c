import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

import { WebSocketServer } from 'ws';
import type { WebSocket } from 'ws';

import { originOf } from '../http/callers.ts';
import type { World } from '../world/world.ts';
import { Broker } from './broker.ts';
import { connectPushes } from './connectPushes.ts';
import { giveGroupVoices } from './giveGroupVoices.ts';
import { giveVoice } from './giveVoice.ts';
import { MediaRelay } from './media.ts';

const LARGEST_MESSAGE = 1024 * 1024;

interface Realtime {
  /** Takes a request for a WebSocket. Tells whether the path was one of these. */
  connect(request: IncomingMessage, stream: Duplex, head: Buffer): boolean;
  close(): Promise<void>;
}

/**
 * Serves the WebSockets: `/mqtt` the events, `/media` the signalling of voice and video, `/push` the pushes. Those
 * who hum find it at `origin`.
 */
export function startRealtime(world: World, origin: string): Realtime {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  /** By the address at which the apps know the service: pictures in the events are named by it. */
  const brokers = new Map<string, Broker>();
  const brokerAt = (address: string) => {
    const broker = brokers.get(address) ?? new Broker(world, address);
    brokers.set(address, broker);
    return broker;
  };
  const media = new MediaRelay(world);
  const services: Record<string, (socket: WebSocket, request: IncomingMessage) => void> = {
    '/mqtt': (socket, request) => brokerAt(originOf(request)).connect(socket, request),
    '/media': (socket) => media.connect(socket),
    '/push': (socket, request) => connectPushes(world, socket, originOf(request)),
  };
  giveVoice(world, origin);
  const endGroupVoices = giveGroupVoices(world, origin);

  return {
    connect(request, stream, head) {
      const serve = services[request.url?.split('?')[0] ?? ''];
      if (!serve) return false;
      sockets.handleUpgrade(request, stream, head, (socket) => {
        // A connection that breaks tells so, and closes by itself.
        socket.on('error', () => undefined);
        serve(socket, request);
      });
      return true;
    },
    async close() {
      endGroupVoices();
      sockets.clients.forEach((socket) => socket.terminate());
      await Promise.all([...brokers.values()].map((broker) => broker.close()));
    },
  };
}
