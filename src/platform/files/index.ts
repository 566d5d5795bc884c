import type { Files } from './types';

export type { Files } from './types';

const CACHE = 'tavo-files';

/** What the browser refuses to keep (private windows, a full disk) lives as long as the page. */
const unsaved = new Map<string, Blob>();

/** Made once for each file: an address holds on to what it leads to. */
const addresses = new Map<string, string>();

function forgetAddress(name: string): void {
  const address = addresses.get(name);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(name);
}

/** The browser's cache knows its files by addresses. */
const keyOf = (name: string): string => `/files/${encodeURIComponent(name)}`;

async function find(name: string): Promise<Response | undefined> {
  const file = unsaved.get(name);
  if (file) return new Response(file);
  try {
    return await (await caches.open(CACHE)).match(keyOf(name));
  } catch {
    // Where it keeps nothing, it finds nothing.
    return undefined;
  }
}

async function wholeOf(reply: Response, tell: (share: number) => void): Promise<Blob> {
  const total = Number(reply.headers.get('content-length'));
  let come = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(part, rest) {
      come += part.length;
      tell(total > 0 ? Math.min(1, come / total) : 0);
      rest.enqueue(part);
    },
  });
  const file = await new Response(reply.body?.pipeThrough(counter), reply).blob();
  // Not every browser minds a reply that ends too early.
  if (come === 0 || come < total) throw new Error(`${reply.url} has sent ${come} bytes of ${total}`);
  return file;
}

export const files: Files = {
  has: async (name) => (await find(name)) !== undefined,
  async download(address, name, tell, signal) {
    const reply = await fetch(address, { signal });
    if (!reply.ok) throw new Error(`${address} answers ${reply.status}`);
    const file = await wholeOf(reply, tell);
    forgetAddress(name);
    unsaved.set(name, file);
    try {
      await (await caches.open(CACHE)).put(keyOf(name), new Response(file));
      unsaved.delete(name);
    } catch (error) {
      console.warn('[FILES] could not keep', name, error);
    }
  },
  async addressOf(name) {
    const known = addresses.get(name);
    if (known) return known;
    const file = await find(name);
    if (!file) throw new Error(`There is no file ${name}`);
    const address = URL.createObjectURL(await file.blob());
    addresses.set(name, address);
    return address;
  },
};
