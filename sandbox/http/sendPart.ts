import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';

/** Some browsers play sounds and clips only when they can ask for a part of them. Tells whether this one did. */
export function sendPart(
  request: IncomingMessage,
  response: ServerResponse,
  headers: OutgoingHttpHeaders,
  bytes: Buffer,
): boolean {
  const part = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '');
  if (!part) return false;
  const from = Number(part[1]);
  const to = Math.min(part[2] ? Number(part[2]) : Infinity, bytes.length - 1);
  const range = from > to ? `bytes */${bytes.length}` : `bytes ${from}-${to}/${bytes.length}`;
  const body = bytes.subarray(from, to + 1);
  response
    .writeHead(from > to ? 416 : 206, { ...headers, 'content-range': range, 'content-length': body.length })
    .end(body);
  return true;
}
