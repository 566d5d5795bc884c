import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { createServer } from 'node:http';
import type { IncomingMessage } from 'node:http';
import { createServer as listenTo } from 'node:net';
import type { AddressInfo } from 'node:net';

import { isCalledAtHome, isFromHere, isOwnPage } from '../../sandbox/http/callers.ts';
import { isServicePath } from '../../sandbox/http/roots.ts';
import { listeningAddress } from '../../sandbox/network.ts';
import { welcome } from '../../sandbox/welcome.ts';
import { projectNode, run, step } from '../lib/run.mjs';
import { forward, forwardSocket } from './forward.ts';

async function freePort(): Promise<number> {
  const probe = listenTo().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  probe.close();
  return port;
}

const port = Number(process.env.PORT);
const address = `http://localhost:${port}`;
const bundler = await freePort();
const service = await freePort();

/**
 * Two servers stand behind one address, so that the service can start anew while the open page keeps its line to Metro.
 * That one can do much on this machine, so nobody else gets there.
 */
const portOf = (request: IncomingMessage) =>
  isServicePath(request.url?.split('?')[0] ?? '/') || !isFromHere(request) ? service : bundler;

const door = createServer((request, response) => void forward(portOf(request), request, response));
door.on('upgrade', (request, stream, head) => {
  stream.on('error', () => undefined);
  if (isCalledAtHome(request) && isOwnPage(request)) void forwardSocket(portOf(request), request, stream, head);
  else stream.destroy();
});
door.listen(port, listeningAddress());

mkdirSync('dist', { recursive: true });
const servers = [
  run(projectNode, ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(bundler)], {
    // It would write to tsconfig.json, and fetch a debugger for phones.
    env: { EXPO_PUBLIC_WORKBENCH: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_UNSTABLE_HEADLESS: '1' },
    // Its own address would mislead: nothing answers there but the app's files.
    hidden: /^(env: |Starting |Skipping |Using |Waiting on |Logs for |$)/,
  }),
  run(projectNode, ['--watch', '--watch-preserve-output', 'sandbox/main.ts'], {
    // A folder without a build has no newer one to offer.
    env: { PORT: String(service), ADDRESS: address, APP_DIR: 'public', SESSIONS_FILE: 'dist/dev-sessions.json' },
    hidden: /^(Tavo is ready|$)/,
  }),
];

await step('Building the browser app', async () => {
  const page = await (await fetch(address)).text();
  const [, script = ''] = /<script src="([^"]+)"/.exec(page) ?? [];
  await (await fetch(address + script)).text();
});
console.log(`Tavo is ready on ${address}, and follows your edits`);
console.log(welcome(address));
await Promise.race(servers);
process.exit(1);
