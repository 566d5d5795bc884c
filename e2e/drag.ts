import type { Page } from '@playwright/test';

type Point = readonly [x: number, y: number];

const STEPS = 12;
const FRAME = 16;

const nextFrame = (page: Page) => page.evaluate(() => new Promise((done) => requestAnimationFrame(done)));

/** A finger that moves over the page, a step each frame. However busy the machine is, the events' clock tells its speed. */
async function moveFinger(page: Page, from: Point, to: Point, hasPause: boolean): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  // The browser compares it with a clock of its own.
  const start = performance.timeOrigin + performance.now();
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', [x, y]: Point, time: number) => {
    const touchPoints = type === 'touchEnd' ? [] : [{ x, y }];
    await browser.send('Input.dispatchTouchEvent', { type, timestamp: (start + time) / 1000, touchPoints });
    await nextFrame(page);
  };
  const at = (step: number): Point => [
    from[0] + ((to[0] - from[0]) * step) / STEPS,
    from[1] + ((to[1] - from[1]) * step) / STEPS,
  ];
  await touch('touchStart', from, 0);
  for (let step = 1; step <= STEPS; step++) await touch('touchMove', at(step), step * FRAME);
  const end = STEPS * FRAME;
  // Having come to rest, it throws nothing.
  if (hasPause) await touch('touchMove', [to[0], to[1] + 1], end + 200);
  await touch('touchEnd', to, end + (hasPause ? 204 : 4));
  await browser.detach();
}

export const drag = (page: Page, from: Point, to: Point): Promise<void> => moveFinger(page, from, to, true);

/** Lets go while it moves. */
export const flick = (page: Page, from: Point, to: Point): Promise<void> => moveFinger(page, from, to, false);
