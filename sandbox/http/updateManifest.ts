import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';

/** The newest build of the browser app, by the scripts with which its page starts; null before the first build. */
export async function updateManifest(appDir: string) {
  const page = join(appDir, 'index.html');
  const html = await readFile(page, 'utf8').catch(() => '');
  const scripts = [...html.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, script]) => script);
  if (scripts.length === 0) return null;
  const { mtime } = await stat(page);
  return { id: createHash('sha1').update(scripts.join()).digest('hex'), createdAt: mtime.toISOString(), scripts };
}
