/** Records the videos of the demo lesson and the demo room, in a browser and as long as they last: `npm run art:talks`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { figure } from '../sandbox/pictures/people/figure.ts';
import { lookOf } from '../sandbox/pictures/people/looks.ts';
import { findChromium } from '../scripts/lib/chromium.mjs';
import { recordTalk, type Speaker, type Talk } from './recordTalk.ts';

const FOLDER = join(import.meta.dirname, '../sandbox/pages/roomdemo');
const SECONDS = 15.4;

const MOVING = '.eyes,.eyes *,.mouth,.mouth *';
const only = (part: string) => `*{visibility:hidden}.${part},.${part} *{visibility:visible}`;

function layersOf(body: string): Speaker['layers'] {
  const layer = (style: string) => {
    const frame = 'xmlns="http://www.w3.org/2000/svg" width="800" height="800" viewBox="0 0 200 200"';
    const svg = `<svg ${frame}><style>${style}</style>${body}</svg>`;
    return `data:image/svg+xml,${encodeURIComponent(svg)}`;
  };
  return [layer(`${MOVING}{visibility:hidden}`), layer(only('eyes')), layer(only('mouth'))];
}

function speaker(person: number, pitch: number, turns: Speaker['turns']): Speaker {
  const { body, ground } = figure(lookOf(person));
  return { layers: layersOf(body), ground, turns, pitch };
}

const alone = (person: Speaker): Talk => ({
  speakers: [person],
  width: 360,
  height: 480,
  seconds: SECONDS,
  quality: 90_000,
});

/** The speakers of the demo room. The app shows all of them below its video, which follows who talks. */
const group: Talk = {
  speakers: [
    speaker(7101, 130, [
      [0.5, 3.4],
      [12.4, 13.4],
    ]),
    speaker(7102, 225, [[3.8, 6]]),
    speaker(7103, 115, [[10.4, 12.2]]),
    speaker(7104, 140, [[6.3, 8.2]]),
    speaker(7105, 205, [[8.6, 10.2]]),
    speaker(7106, 122, [[13.6, 15]]),
  ],
  width: 640,
  height: 360,
  seconds: SECONDS,
  quality: 110_000,
};

const TALKS: Record<string, Talk> = {
  teacher: alone(
    speaker(7001, 215, [
      [0.5, 3.9],
      [7.2, 9.4],
      [12.6, 14.8],
    ]),
  ),
  learner: alone(
    speaker(7002, 135, [
      [4.3, 6.8],
      [9.8, 12.2],
    ]),
  ),
  group,
};

const browser = await chromium.launch({
  executablePath: await findChromium(),
  args: ['--autoplay-policy=no-user-gesture-required'],
});
mkdirSync(FOLDER, { recursive: true });
await Promise.all(
  Object.entries(TALKS).map(async ([name, talk]) => {
    const page = await browser.newPage();
    const video = Buffer.from(await page.evaluate(recordTalk, talk), 'base64');
    writeFileSync(join(FOLDER, `${name}.webm`), video);
    console.log(`${name}.webm: ${Math.round(video.length / 1024)} KB`);
  }),
);
await browser.close();
