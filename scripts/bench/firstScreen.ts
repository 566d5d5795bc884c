import { gzipSync } from 'node:zlib';

import type { Browser } from '@playwright/test';

import { median } from './median.ts';
import type { Stage } from './Stage.ts';

const PAIRS = { full: 15, short: 1 };
const SLOWDOWN = { full: 4, short: 1 };
const APP = { build: 'web', text: 'Already a member? Log in' };
/** In the short form the app is its own floor: the empty app would have to be built. */
const FLOOR = { full: { build: 'empty', text: 'Ready' }, short: APP };

interface Opening {
  /** The scripts that came before the first screen. */
  scripts: string[];
  /** From the address to a screen that can be used, in ms. */
  time: number;
}

async function openOnce(browser: Browser, slowdown: number, url: string, text: string): Promise<Opening> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  const page = await context.newPage();
  const scripts: string[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.url());
  });
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.innerText.includes(wanted)) Object.assign(window, { usableAt: performance.now() });
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(url);
  const time = await page.waitForFunction(() => (window as { usableAt?: number }).usableAt);
  const opening = { scripts: [...scripts], time: Number(await time.jsonValue()) };
  await context.close();
  return opening;
}

/** In KB. Fetched once more for this: to read them in the page would slow down what is measured there. */
async function compressedSize({ scripts }: Opening): Promise<number> {
  const sizes = scripts.map(async (url) => gzipSync(await (await fetch(url)).text()).length);
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000;
}

/**
 * The welcome screen beside an empty app, with a processor slowed four times. They take turns, and each opening is
 * compared with the one right after it: whatever else the machine does meets both.
 */
export async function firstScreen(stage: Stage): Promise<string[]> {
  const floor = FLOOR[stage.extent];
  const slowdown = SLOWDOWN[stage.extent];
  const browser = await stage.launch();
  const [service, floorService] = [await stage.serve(APP.build), await stage.serve(floor.build)];
  const openPair = async () => ({
    app: await openOnce(browser, slowdown, service.url, APP.text),
    floor: await openOnce(browser, slowdown, floorService.url, floor.text),
  });
  // The services compress their files when they are first asked for.
  const first = await openPair();
  const [size, floorSize] = await Promise.all([compressedSize(first.app), compressedSize(first.floor)]);
  const pairs: (typeof first)[] = [];
  while (pairs.length < PAIRS[stage.extent]) pairs.push(await openPair());

  const time = median(pairs.map(({ app }) => app.time));
  const floorTime = median(pairs.map(({ floor }) => floor.time));
  const ratio = median(pairs.map(({ app, floor }) => app.time / floor.time));
  return [
    `JavaScript up to the welcome screen: ${size.toFixed(0)} KB compressed (empty app: ${floorSize.toFixed(0)} KB)`,
    `Welcome screen usable after: ${time.toFixed(0)} ms, ${ratio.toFixed(2)} times the empty app's ${floorTime.toFixed(0)} ms`,
  ];
}
