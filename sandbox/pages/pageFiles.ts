import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';

import { staticFiles } from '../http/staticFiles.ts';

const folder = (path: string) => staticFiles(resolve(import.meta.dirname, path));

/** Pages that have files of their own, and the fonts of all pages. */
const FOLDERS = {
  '/pages/slides/': folder('slides'),
  '/pages/fonts/': folder('../../node_modules/@fontsource/manrope'),
};

/** Sends such a page or file; gives nothing where the path is none of theirs. */
export function sendPageFile(request: IncomingMessage, response: ServerResponse, path: string) {
  const found = Object.entries(FOLDERS).find(([root]) => path.startsWith(root));
  return found && found[1](request, response, path.slice(found[0].length - 1));
}
