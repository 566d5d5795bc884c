import { readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';

/** The newest build of the browser app, by the script with which its page starts; null before the first build. */
export async function updateManifest(appDir: string) {
  const page = join(appDir, 'index.html');
  const html = await readFile(page, 'utf8').catch(() => '');
  const script = /<script[^>]+src="([^"]+)"/.exec(html)?.[1];
  if (!script) return null;
  const { mtime } = await stat(page);
  return { id: script.split('/').at(-1), createdAt: mtime.toISOString(), launchAsset: { url: script } };
}
