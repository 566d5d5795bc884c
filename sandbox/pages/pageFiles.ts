import type { IncomingMessage, ServerResponse } from 'node:http';
import { resolve } from 'node:path';

import { staticFiles } from '../http/staticFiles.ts';

const folder = (path: string) => staticFiles(resolve(import.meta.dirname, path));

/** Pages that have files of their own, the fonts of all pages, and the videos of the demo lesson. */
const FOLDERS = {
  '/pages/slides/': folder('slides'),
  '/roomdemo/': folder('roomdemo'),
  '/pages/fonts/': folder('../../node_modules/@fontsource/manrope'),
};

/** Each demo class has a video of the teacher and one of the learner; the same two people stand in for all of them. */
const DEMO_CLASS = /^\/roomdemo\/(mod|user)-(beginner|starter|mover|preinter)(-p)?\.mp4$/;
const recordingFor = (path: string) =>
  path.replace(DEMO_CLASS, (_all, side) => `/roomdemo/${side === 'mod' ? 'teacher' : 'learner'}.webm`);

/** Sends such a page or file; gives nothing where the path is none of theirs. */
export function sendPageFile(request: IncomingMessage, response: ServerResponse, path: string) {
  const found = Object.entries(FOLDERS).find(([root]) => path.startsWith(root));
  if (!found) return undefined;
  // These files are everybody's, and a frame that is locked in gets its fonts only with this.
  response.setHeader('access-control-allow-origin', '*');
  const [root, serve] = found;
  return serve(request, response, recordingFor(path).slice(root.length - 1));
}
