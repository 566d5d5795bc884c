import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import type { Duplex } from 'node:stream';

import { REGION_PAGES } from './api/region.ts';
import { apiRouter } from './api/router.ts';
import { answerApi } from './http/answerApi.ts';
import { answerControl } from './http/answerControl.ts';
import { FORBIDDEN, isCalledAtHome, isForeignControl, isOwnPage } from './http/callers.ts';
import { sendPicture } from './http/pictures.ts';
import { sendRecording } from './http/recordings.ts';
import { isApiPath, isServicePath } from './http/roots.ts';
import { staticFiles } from './http/staticFiles.ts';
import { beginLife } from './life.ts';
import { listeningAddress } from './network.ts';
import { sendDemoVideo } from './pages/demoVideos.ts';
import { sendPageFile } from './pages/pageFiles.ts';
import { sendPage } from './pages/sendPage.ts';
import { isTeacherPath, isTeacherStream, serveTeacher } from './teacher/serveTeacher.ts';
import { keepSessions } from './world/keepSessions.ts';

export interface ServiceOptions {
  /** 0 takes a free one. */
  port: number;
  /** Where browsers find it, when another server stands before it. */
  address?: string;
  /** Keeps who is signed in over a restart. */
  sessionsFile?: string;
  /** Folder of the built browser app. */
  appDir?: string;
  /** Writes no log lines. */
  quiet?: boolean;
}

export interface Service {
  port: number;
  url: string;
  close(): Promise<void>;
}

const BUILT_APP = resolve(import.meta.dirname, '../dist/web');

/** What any page may show or link to: the app, its pictures and pages. Tokens and controls are not among it. */
const isPublic = (method: string | undefined, path: string) =>
  (method === 'GET' || method === 'HEAD') &&
  !path.startsWith('/sandbox/') &&
  !isApiPath(path) &&
  !isTeacherStream(path);

export async function startService(options: ServiceOptions): Promise<Service> {
  const { port, address, sessionsFile, appDir = BUILT_APP, quiet = false } = options;
  const serveApp = staticFiles(appDir);
  const findRoute = apiRouter(appDir);
  const log = (line: string) => {
    if (!quiet) console.warn(line);
  };

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isCalledAtHome(request) || isForeignControl(request)) return void response.writeHead(403).end(FORBIDDEN);
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    const path = decodeURIComponent(url.pathname);
    if (!isPublic(request.method, path) && !isOwnPage(request)) return void response.writeHead(403).end(FORBIDDEN);
    if (!isServicePath(path)) return serveApp(request, response, path);
    const { world, traffic, desk, findControl } = life;
    const regionCookie = REGION_PAGES[path];
    if (regionCookie) {
      return void response
        .writeHead(302, { location: '/', 'set-cookie': regionCookie, 'cache-control': 'no-store' })
        .end();
    }
    if (path.startsWith('/sandbox/')) return answerControl(world, findControl, request, response, url);
    if (isApiPath(path)) return answerApi({ world, traffic, find: findRoute, log }, request, response, url);
    if (isTeacherPath(path)) return serveTeacher(world, desk, request, response, url);
    const file = sendPageFile(request, response, path);
    if (file) return file;
    if (sendPicture(world, response, path) || (await sendRecording(request, response, path))) return;
    if (sendPage(world, response, url) || (await sendDemoVideo(traffic, request, response, url))) return;
    response.writeHead(404).end();
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      // Addresses that cannot be read end here; the process goes on.
      log(`${request.method} ${request.url} failed: ${String(error)}`);
      if (!response.headersSent) response.writeHead(400);
      response.end();
    });
  });
  // Idle connections are ended by those who ask: a busy service would cut off the next request with them.
  server.keepAliveTimeout = 0;
  server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    stream.on('error', () => undefined);
    const isKnown = isCalledAtHome(request) && isOwnPage(request) && life.connect(request, stream, head);
    if (!isKnown) stream.end('HTTP/1.1 404 Not Found\r\n\r\n');
  });

  await new Promise<void>((done, fail) => {
    server.once('error', fail);
    server.listen(port, address ? '127.0.0.1' : listeningAddress(), done);
  });
  const taken = (server.address() as AddressInfo).port;
  const url = address ?? `http://localhost:${taken}`;
  const reset = async () => {
    const earlier = life;
    life = beginLife(url, reset, findRoute);
    await earlier.end();
  };
  let life = beginLife(url, reset, findRoute);
  if (sessionsFile) keepSessions(sessionsFile, () => life.world);
  return {
    port: taken,
    url,
    async close() {
      await life.end();
      await new Promise<void>((done) => {
        server.close(() => done());
        server.closeAllConnections();
      });
    },
  };
}
