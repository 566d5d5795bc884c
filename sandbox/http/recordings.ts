import type { IncomingMessage, ServerResponse } from 'node:http';

import { wav } from '../../art/sounds.ts';
import { sendPart } from './sendPart.ts';

const FOLDER = '/sounds/';
const SCALE = [262, 294, 330, 392, 440];
/** Seconds from one syllable to the next, and how long the last one rings. */
const STEP = 0.14;
const RINGS = 0.4;

/** The address of a recording in which somebody says this text. */
export const recordingOf = (text: string) => `${FOLDER}${encodeURIComponent(text)}.wav`;

const pitchOf = (syllable: string) =>
  SCALE[[...syllable].reduce((sum, letter) => sum + (letter.codePointAt(0) ?? 0), 0) % SCALE.length] ?? 262;

/** Nobody speaks here: a soft tone stands for each syllable, and a question rises at its end. */
function hummed(text: string): Buffer {
  const syllables = text.toLowerCase().match(/[^aeiouy\s]*[aeiouy]+/g) ?? [text];
  const tones = syllables.map((syllable, at) => {
    const pitch = pitchOf(syllable);
    const rises = text.endsWith('?') && at === syllables.length - 1;
    return { at: at * STEP, lasts: RINGS, pitch, to: pitch * (rises ? 1.5 : 0.94), volume: 0.35 };
  });
  return wav({ seconds: (syllables.length - 1) * STEP + RINGS, tones });
}

/** Sends the recording of a word or sentence. Tells whether the path was one. */
export function sendRecording(request: IncomingMessage, response: ServerResponse, path: string): boolean {
  if (!path.startsWith(FOLDER)) return false;
  const bytes = hummed(path.slice(FOLDER.length).replace(/\.wav$/, '').slice(0, 300));
  const headers = { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' };
  if (sendPart(request, response, headers, bytes)) return true;
  response.writeHead(200, { ...headers, 'accept-ranges': 'bytes', 'content-length': bytes.length }).end(bytes);
  return true;
}
