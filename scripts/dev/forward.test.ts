import { once } from 'node:events';
import { createServer, request } from 'node:http';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { afterAll, beforeAll, expect, it } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';

import { forward, forwardSocket } from './forward.ts';

const portOf = (server: Server) => (server.address() as AddressInfo).port;

/** Gives back what it was asked, and hangs up when it is told to. */
function echo(): Server {
  const server = createServer((request, response) => {
    if (request.url === '/break') return void response.write('half', () => request.socket.destroy());
    response.writeHead(201, { host: request.headers.host });
    request.pipe(response);
  });
  new WebSocketServer({ server }).on('connection', (socket) =>
    socket.on('message', (text) => socket.send(String(text))),
  );
  return server;
}

let door: Server;
let behind: Server;
let port: number;

beforeAll(async () => {
  behind = echo().listen(0, '127.0.0.1');
  await once(behind, 'listening');
  port = portOf(behind);
  door = createServer((request, response) => void forward(port, request, response));
  door.on('upgrade', (request, stream, head) => void forwardSocket(port, request, stream, head));
  await once(door.listen(0, '127.0.0.1'), 'listening');
});
afterAll(() => [door, behind].forEach((server) => server.close().closeAllConnections()));

it('passes requests and WebSockets on, and waits for a server that starts anew', async () => {
  const address = `localhost:${portOf(door)}`;
  const ask = (body: string) => fetch(`http://${address}/`, { method: 'POST', body });
  const reply = await ask('hello');
  expect([reply.status, reply.headers.get('host'), await reply.text()]).toEqual([201, address, 'hello']);
  await expect(fetch(`http://${address}/break`).then((broken) => broken.text())).rejects.toThrow();

  behind.close().closeAllConnections();
  await once(behind, 'close');
  const early = ask('early');
  const socket = new WebSocket(`ws://${address}/`);
  socket.on('open', () => socket.send('hello'));
  await new Promise((passed) => setTimeout(passed, 200));
  behind = echo().listen(port, '127.0.0.1');
  expect(await (await early).text()).toBe('early');
  expect(String((await once(socket, 'message'))[0])).toBe('hello');
  socket.terminate();
});

// A Mac has no second address to call from.
it.skipIf(process.platform === 'darwin')('lets nobody else in the network to the controls', async () => {
  const ask = async (localAddress: string, path: string) => {
    const asked = request({ localAddress, host: '127.0.0.1', port: portOf(door), path }).end();
    const [reply] = await once(asked, 'response');
    return reply.resume().statusCode;
  };
  expect(await ask('127.0.0.3', '/ping')).toBe(201);
  expect(await ask('127.0.0.3', '/ping/../sandbox/requests')).toBe(403);
  expect(await ask('127.0.0.1', '/sandbox/requests')).toBe(201);
});
