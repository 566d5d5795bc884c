import type { ServerResponse } from 'node:http';

import { Resvg } from '@resvg/resvg-js';

import { draw } from '../pictures/draw.ts';
import type { World } from '../world/world.ts';

const drawn = new Map<string, string | Buffer | undefined>();
const MOST_DRAWN = 1000;

/** Phones can take the colours only out of pictures that are made of points. */
const isOfPoints = (name: string) => name.endsWith('.png');

function make(name: string): string | Buffer | undefined {
  const svg = draw(name);
  if (!svg || !isOfPoints(name)) return svg;
  return new Resvg(svg, { fitTo: { mode: 'zoom', value: 2 }, font: { loadSystemFonts: false } }).render().asPng();
}

const isPicture = (path: string) => /^\/(images|uploads)\//.test(path);
/** A video's still picture, at the address that video sites have for it. */
const STILL = /^\/vi\/([^/]+)\/0\.jpg$/;

/** Sends a drawn or uploaded picture. Tells whether the path was one of theirs. */
export function sendPicture({ uploads }: World, response: ServerResponse, address: string): boolean {
  const path = address.replace(STILL, '/images/videos/$1');
  if (!isPicture(path)) return false;
  const [, kind = '', ...rest] = path.split('/');
  const name = rest.join('/');
  const send = (type: string, bytes: string | Buffer) =>
    response
      .writeHead(200, {
        'content-type': type,
        'cache-control': 'public, max-age=86400',
        'x-content-type-options': 'nosniff',
      })
      .end(bytes);
  if (kind === 'uploads') {
    const upload = uploads.get(name);
    if (upload) send(upload.type, upload.bytes);
    else response.writeHead(404).end();
    return true;
  }
  if (!drawn.has(name)) {
    if (drawn.size >= MOST_DRAWN) drawn.clear();
    drawn.set(name, make(name));
  }
  const picture = drawn.get(name);
  if (picture) send(isOfPoints(name) ? 'image/png' : 'image/svg+xml', picture);
  else response.writeHead(404).end();
  return true;
}
