import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import { apiRouter, isApiPath } from './api/router.ts';
import { REGION_PAGES } from './api/region.ts';
import { controls } from './controls.ts';
import { answerApi } from './http/answerApi.ts';
import { answerControl } from './http/answerControl.ts';
import { isLocalOrigin } from './http/localOrigin.ts';
import { sendPicture } from './http/pictures.ts';
import { buildRouter } from './http/routes.ts';
import { staticFiles } from './http/staticFiles.ts';
import { Traffic } from './http/traffic.ts';
import { sendPage } from './pages/sendPage.ts';
import { pushControls } from './realtime/pushControls.ts';
import { startRealtime } from './realtime/startRealtime.ts';
import { isTeacherPath, serveTeacher } from './teacher/serveTeacher.ts';
import { startTeaching } from './teacher/startTeaching.ts';
import { createWorld } from './world/world.ts';

export interface ServiceOptions {
  /** 0 takes a free one. */
  port: number;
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

/** Lets pages of this machine in, whatever their port, and keeps every other page out. */
function admits(request: IncomingMessage, response: ServerResponse): boolean {
  const { origin } = request.headers;
  response.setHeader('vary', 'origin');
  if (!origin) return true;
  if (!isLocalOrigin(origin)) return false;
  response.setHeader('access-control-allow-origin', origin);
  response.setHeader('access-control-allow-credentials', 'true');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE, OPTIONS');
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('access-control-max-age', '600');
  return true;
}

export async function startService({ port, appDir = BUILT_APP, quiet = false }: ServiceOptions): Promise<Service> {
  const world = createWorld();
  const traffic = new Traffic();
  const teaching = startTeaching(world);
  const findControl = buildRouter([controls(traffic), pushControls, teaching.controls], []);
  const serveApp = staticFiles(appDir);
  const findRoute = apiRouter(appDir);
  const log = (line: string) => {
    if (!quiet) console.warn(line);
  };

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    const path = decodeURIComponent(url.pathname);
    // Pictures and pages are anybody's: a frame that is locked in asks for them without an origin.
    const isPublic = !path.startsWith('/sandbox/') && !isApiPath(path) && !isTeacherPath(path);
    if (!admits(request, response) && !isPublic) return void response.writeHead(403).end();
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();
    const regionCookie = REGION_PAGES[path];
    if (regionCookie) {
      return void response
        .writeHead(302, { location: '/', 'set-cookie': regionCookie, 'cache-control': 'no-store' })
        .end();
    }
    if (path.startsWith('/sandbox/')) return answerControl(world, findControl, request, response, url);
    if (isApiPath(path)) return answerApi({ world, traffic, find: findRoute, log }, request, response, url);
    if (isTeacherPath(path)) return serveTeacher(world, teaching.desk, request, response, url);
    if (sendPicture(world, response, path) || sendPage(world, response, url)) return;
    return serveApp(request, response, path);
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      // Addresses that cannot be read end here; the process goes on.
      log(`${request.method} ${request.url} failed: ${String(error)}`);
      if (!response.headersSent) response.writeHead(400);
      response.end();
    });
  });

  await new Promise<void>((done, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', done);
  });
  const taken = (server.address() as AddressInfo).port;
  const url = `http://localhost:${taken}`;
  const realtime = startRealtime(server, world, url);
  return {
    port: taken,
    url,
    async close() {
      await realtime.close();
      await new Promise<void>((done) => {
        server.close(() => done());
        server.closeAllConnections();
      });
    },
  };
}
