import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { sendPart } from '../http/sendPart.ts';
import type { Fault, Traffic } from '../http/traffic.ts';

/** Each demo class has a video of the teacher and one of the learner; the same two people stand in for all of them. */
const DEMO_CLASS = /^\/roomdemo\/(mod|user)-(beginner|starter|mover|preinter)(-p)?\.mp4$/;
const DEMO_ROOM = '/classdemo/grouptalk.mp4';
const RECORDING = /^\/roomdemo\/(teacher|learner|group)\.webm$/;
const STEPS = 20;

function recordingOf(path: string) {
  if (path === DEMO_ROOM) return 'group';
  return RECORDING.exec(path)?.[1] ?? { mod: 'teacher', user: 'learner' }[DEMO_CLASS.exec(path)?.[1] ?? ''];
}

/** A download that takes its time, and one that breaks off half-way. */
async function sendBadly(response: ServerResponse, bytes: Buffer, { delayMs, drop }: Fault): Promise<void> {
  const size = Math.ceil(bytes.length / STEPS);
  for (let step = 0; step < STEPS && !response.destroyed; step += 1) {
    if (drop && step >= STEPS / 2) return void response.destroy();
    response.write(bytes.subarray(step * size, (step + 1) * size));
    await wait(delayMs / STEPS);
  }
  response.end();
}

/** Sends a video of the demo lessons or the demo room. Tells whether the path was one of theirs. */
export async function sendDemoVideo(
  traffic: Traffic,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<boolean> {
  const path = url.pathname;
  const recording = recordingOf(path);
  if (!recording) return false;
  const { method = 'GET' } = request;
  const fault = traffic.take(method, url);
  const status = fault?.status ?? 200;
  traffic.saw({ method, path, query: {}, headers: {}, body: {}, status, at: Date.now() });
  // The app may come from the other loopback name.
  response.setHeader('access-control-allow-origin', '*');
  if (status !== 200) {
    response.writeHead(status).end();
    return true;
  }
  const bytes = await readFile(resolve(import.meta.dirname, `roomdemo/${recording}.webm`));
  const headers = { 'content-type': 'video/webm', 'accept-ranges': 'bytes', 'cache-control': 'no-cache' };
  if (!fault && sendPart(request, response, headers, bytes)) return true;
  response.writeHead(200, { ...headers, 'content-length': bytes.length });
  if (fault) await sendBadly(response, bytes, fault);
  else response.end(bytes);
  return true;
}
