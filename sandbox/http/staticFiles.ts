import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { sendPart } from './sendPart.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.ttf': 'font/ttf',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.wav': 'audio/wav',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.wasm': 'application/wasm',
};
const COMPRESSIBLE = /^text|javascript|json|svg|wasm|ttf/;
/** Not the scripts: a build numbers their modules anew, but keeps the names of those whose source is unchanged. */
const HASHED = /[.-][0-9a-f]{20,}\.(?!js)/;

function keepingOf(file: string, type: string): string {
  if (HASHED.test(file)) return 'public, max-age=31536000, immutable';
  // Without a network the app still shows the icons that it knows.
  return type.startsWith('image') ? 'max-age=0, stale-while-revalidate=86400' : 'no-cache';
}

interface Entry {
  changed: number;
  tag: string;
  plain: Buffer;
  packed: Map<string, Promise<Buffer>>;
}

const pack = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: bytes.length > 300_000 ? 6 : 9 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
};

/** What was read and packed once serves every service of this process: tests start many. */
const cache = new Map<string, Entry>();

async function load(file: string): Promise<Entry | undefined> {
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) return undefined;
  const known = cache.get(file);
  if (known?.changed === found.mtimeMs) return known;
  const plain = await readFile(file);
  const tag = `"${createHash('sha1').update(plain).digest('base64url')}"`;
  const entry = { changed: found.mtimeMs, tag, plain, packed: new Map() };
  cache.set(file, entry);
  return entry;
}

/** Serves the built browser app; page paths that are no file get its one page. */
export function staticFiles(appDir: string) {
  return async (request: IncomingMessage, response: ServerResponse, path: string): Promise<void> => {
    const inside = normalize(join(appDir, path));
    const isFile = extname(path) !== '';
    let file = isFile ? inside : join(appDir, 'index.html');
    if (!file.startsWith(normalize(appDir) + sep)) file = '';
    const entry = file ? await load(file) : undefined;
    if (!entry) {
      const text = isFile ? 'Not found' : 'The browser app is not built yet. Run "npm start" to build it.';
      response.writeHead(isFile ? 404 : 503, { 'content-type': 'text/plain; charset=utf-8' }).end(text);
      return;
    }
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    const headers: Record<string, string | number> = {
      'content-type': type,
      'cache-control': keepingOf(file, type),
      etag: entry.tag,
    };
    if (request.headers['if-none-match'] === entry.tag) {
      response.writeHead(304, headers).end();
      return;
    }
    let bytes = entry.plain;
    if (/^(audio|video)/.test(type) && sendPart(request, response, headers, bytes)) return;
    if (COMPRESSIBLE.test(type) && bytes.length > 1000) {
      headers.vary = 'accept-encoding';
      const accepted = String(request.headers['accept-encoding'] ?? '');
      const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined;
      if (encoding) {
        const packed = entry.packed.get(encoding) ?? pack[encoding](bytes);
        entry.packed.set(encoding, packed);
        bytes = await packed;
        headers['content-encoding'] = encoding;
      }
    }
    headers['content-length'] = bytes.length;
    response.writeHead(200, headers).end(request.method === 'HEAD' ? undefined : bytes);
  };
}
