import type { IncomingMessage, ServerResponse } from 'node:http';

import { speak } from '../speech/speak.ts';
import { sendPart } from './sendPart.ts';

const FOLDER = '/sounds/';
const LONGEST = 300;

/** The address of a recording in which somebody says this text. */
export const recordingOf = (text: string) => `${FOLDER}${encodeURIComponent(text)}.wav`;

/** Sends the recording of a word or sentence. Tells whether the path was one. */
export async function sendRecording(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): Promise<boolean> {
  if (!path.startsWith(FOLDER)) return false;
  const text = path.slice(FOLDER.length).replace(/\.wav$/, '');
  if (!/[\p{L}\d]/u.test(text) || text.length > LONGEST) {
    response.writeHead(404).end();
    return true;
  }
  const bytes = await speak(text);
  const headers = { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' };
  if (sendPart(request, response, headers, bytes)) return true;
  response.writeHead(200, { ...headers, 'accept-ranges': 'bytes', 'content-length': bytes.length }).end(bytes);
  return true;
}
