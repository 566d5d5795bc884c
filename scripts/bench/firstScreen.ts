import { gzipSync } from 'node:zlib';
import type { Browser } from '@playwright/test';

import { startService } from '../../sandbox/service.ts';
import { median } from './median.ts';

const RUNS = 7;
const SLOWDOWN = 4;

interface Figures {
  /** Compressed JavaScript up to the first screen, in KB. */
  size: number;
  /** From the address to a screen that can be used, in ms. */
  time: number;
}

async function openOnce(browser: Browser, url: string, text: string): Promise<Figures> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  const page = await context.newPage();
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.innerText.includes(wanted)) Object.assign(window, { usableAt: performance.now() });
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(url);
  const time = await page.waitForFunction(() => (window as { usableAt?: number }).usableAt);
  const bodies = await Promise.all(scripts);
  const size = bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000;
  const figures = { size, time: Number(await time.jsonValue()) };
  await context.close();
  return figures;
}

/** The welcome screen beside an empty app, with a processor slowed four times. They take turns, so both meet the same machine. */
export async function firstScreen(browser: Browser): Promise<string[]> {
  const service = await startService({ port: 0, quiet: true, appDir: 'dist/web' });
  const emptyService = await startService({ port: 0, quiet: true, appDir: 'dist/empty' });
  const app: Figures[] = [];
  const floor: Figures[] = [];
  for (let run = 0; run < RUNS; run++) {
    app.push(await openOnce(browser, service.url, 'Already a member? Log in'));
    floor.push(await openOnce(browser, emptyService.url, 'Ready'));
  }
  await Promise.all([service.close(), emptyService.close()]);

  const [size, floorSize] = [app, floor].map((runs) => median(runs.map((run) => run.size)).toFixed(0));
  const [time, floorTime] = [app, floor].map((runs) => median(runs.map((run) => run.time))) as [number, number];
  return [
    `JavaScript up to the welcome screen: ${size} KB compressed (empty app: ${floorSize} KB)`,
    `Welcome screen usable after: ${time.toFixed(0)} ms, ${(time / floorTime).toFixed(1)} times the empty app's ${floorTime.toFixed(0)} ms`,
  ];
}
