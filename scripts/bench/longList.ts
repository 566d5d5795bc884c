import type { Browser, Page } from '@playwright/test';

import { startService } from '../../sandbox/service.ts';
import { median } from './median.ts';

const RUNS = 3;
const SECONDS = 5;
const LATE = 20;

interface Figures {
  /** Share of frames that came later than they should, in percent. */
  late: number;
  /** Share of frames in which no row stood in the middle of the screen, in percent. */
  empty: number;
}

/** Moves the page's list, or a box on an empty page, in every frame, and watches the frames come. */
const watch = (page: Page, speed: number): Promise<Figures> =>
  page.evaluate(
    ({ speed, duration, LATE }) =>
      new Promise<Figures>((resolve) => {
        const list = document.querySelector('[data-testid="longList"]');
        const box = document.body.appendChild(document.createElement('div'));
        box.style.cssText = 'position:fixed;width:9px;height:9px;background:red';
        let [frames, late, empty, start, before] = [0, 0, 0, 0, 0];
        const step = (now: number) => {
          start ||= now;
          if (before) {
            frames++;
            if (now - before > LATE) late++;
            if (list && !document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.textContent?.includes('Teacher'))
              empty++;
          }
          if (now - start > duration) {
            box.remove();
            return resolve({ late: (late / frames) * 100, empty: (empty / frames) * 100 });
          }
          list?.scrollBy(0, ((now - (before || now)) * speed) / 1000);
          box.style.transform = `translateX(${frames % 300}px)`;
          before = now;
          requestAnimationFrame(step);
        };
        requestAnimationFrame(step);
      }),
    { speed, duration: SECONDS * 1000, LATE },
  );
/** As fast as a hard flick. */
const SPEED = 8000;

export async function longList(browser: Browser): Promise<string[]> {
  const service = await startService({ port: 0, quiet: true, appDir: process.env.APP ?? 'dist/web' });
  const app: Figures[] = [];
  const floor: Figures[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
    await page.goto(`${service.url}/workbench${process.env.HASH ?? ''}`);
    await page.getByRole('button', { name: '2,000 rows' }).click();
    await page.getByText('Teacher 0').waitFor();
    app.push(await watch(page, SPEED));
    if (process.env.SHOT) await page.screenshot({ path: process.env.SHOT });
    await page.goto('about:blank');
    floor.push(await watch(page, SPEED));
    await page.close();
  }
  await service.close();
  return [JSON.stringify(app), JSON.stringify(floor), String(median([1]))];
}
