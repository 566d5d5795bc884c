import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';

import { toText } from '../http/reply.ts';
import { staticFiles } from '../http/staticFiles.ts';
import type { World } from '../world/world.ts';
import { CHOICES } from './choices.ts';
import type { Desk } from './desk.ts';
import { deskState } from './deskState.ts';

const servePage = staticFiles(resolve(import.meta.dirname, 'page'));

/** After a break the page is back this soon. */
const RETURN_MS = 500;

export const isTeacherPath = (path: string) => /^\/teacher(\/|$)/.test(path);
/** Carries the credentials of lessons. */
export const isTeacherStream = (path: string) => path === '/teacher/events';

/** The page `/teacher`, its files, and the stream `/teacher/events` that keeps it up to date. */
export function serveTeacher(world: World, desk: Desk, request: IncomingMessage, response: ServerResponse, url: URL) {
  const path = url.pathname.slice('/teacher'.length);
  // The page names its files relative to this folder.
  if (path === '') return void response.writeHead(302, { location: '/teacher/' }).end();
  if (!isTeacherStream(url.pathname)) return servePage(request, response, path);

  const page = url.searchParams.get('page') ?? '';
  response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
  response.write(`retry: ${RETURN_MS}\n`);
  const send = (event: string, data: unknown) =>
    response.write(`event: ${event}\ndata: ${toText(data, url.origin)}\n\n`);
  send('choices', CHOICES);
  const stopListening = world.events.on((topic, payload) => {
    const lesson = desk.lessonOf(page);
    if (lesson && topic === `chat/room/${lesson.record.id}/emotion`) send('sticker', payload);
  });
  const close = desk.open(page, {
    tell: () => send('state', deskState(world, desk, page)),
    end: () => response.end(),
  });
  response.on('close', () => {
    stopListening();
    close();
  });
}
