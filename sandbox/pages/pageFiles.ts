import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';

import { staticFiles } from '../http/staticFiles.ts';

const folder = (path: string) => staticFiles(resolve(import.meta.dirname, path));

/** Pages that have files of their own, and the fonts of all pages. */
const FOLDERS = {
  '/pages/slides/': folder('slides'),
  '/pages/fonts/thai/': folder('../../node_modules/@fontsource/noto-sans-thai'),
  '/pages/fonts/': folder('../../node_modules/@fontsource/manrope'),
};

/** Sends such a page or file; gives nothing where the path is none of theirs. */
export function sendPageFile(request: IncomingMessage, response: ServerResponse, path: string) {
  const found = Object.entries(FOLDERS).find(([root]) => path.startsWith(root));
  if (!found) return undefined;
  // These files are everybody's, and a frame that is locked in gets its fonts only with this.
  response.setHeader('access-control-allow-origin', '*');
  const [root, serve] = found;
  return serve(request, response, path.slice(root.length - 1));
}
