/** Records the two videos of the demo lesson, in a browser and as long as they last: `npm run art:talks`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { figure, type Figure } from '../sandbox/pictures/portrait.ts';
import { findChromium } from '../scripts/lib/chromium.mjs';
import { recordTalk, type Side } from './recordTalk.ts';

const FOLDER = join(import.meta.dirname, '../sandbox/pages/roomdemo');
const SECONDS = 15.4;

const MOVING = '.eyes,.eyes *,.mouth,.mouth *';
const only = (part: string) => `*{visibility:hidden}.${part},.${part} *{visibility:visible}`;

function layersOf({ body }: Figure): Side['layers'] {
  const layer = (style: string) => {
    const frame = 'xmlns="http://www.w3.org/2000/svg" width="800" height="800" viewBox="0 0 200 200"';
    const svg = `<svg ${frame}><style>${style}</style>${body}</svg>`;
    return `data:image/svg+xml,${encodeURIComponent(svg)}`;
  };
  return [layer(`${MOVING}{visibility:hidden}`), layer(only('eyes')), layer(only('mouth'))];
}

const side = (person: Figure, pitch: number, turns: Side['turns']): Side => ({
  layers: layersOf(person),
  ground: person.ground,
  turns,
  pitch,
  seconds: SECONDS,
});

const SIDES = {
  teacher: side(figure(6, true, 5), 215, [
    [0.5, 3.9],
    [7.2, 9.4],
    [12.6, 14.8],
  ]),
  learner: side(figure(10, false, 2), 135, [
    [4.3, 6.8],
    [9.8, 12.2],
  ]),
};

const browser = await chromium.launch({
  executablePath: await findChromium(),
  args: ['--autoplay-policy=no-user-gesture-required'],
});
mkdirSync(FOLDER, { recursive: true });
await Promise.all(
  Object.entries(SIDES).map(async ([name, talk]) => {
    const page = await browser.newPage();
    const video = Buffer.from(await page.evaluate(recordTalk, talk), 'base64');
    writeFileSync(join(FOLDER, `${name}.webm`), video);
    console.log(`${name}.webm: ${Math.round(video.length / 1024)} KB`);
  }),
);
await browser.close();
