import type { Browser, Page } from '@playwright/test';

import type { Service } from '../../e2e/service.ts';
import { median } from './median.ts';

const RUNS = 5;
/** Points a second: a hard flick. */
const SPEED = 8000;
/** Before a tablet, with its three columns, comes to the end of 500 rows. */
const SCROLLS_FOR_MS = 2300;
/** What the app does after its start isn't the list's. */
const RESTS_FOR_MS = 1500;
/** Between two frames: one more than a screen with 60 frames a second needs has been left out. */
const LATE_AFTER_MS = 20;

interface Figures {
  /** Percent of frames that came late. */
  late: number;
  /** Percent of frames with no row in the middle of the screen. */
  empty: number;
}

/** Moves the page's list in every frame, or only a box on an empty page, and watches the frames come. */
const watch = (page: Page, list?: string): Promise<Figures> =>
  page.evaluate(
    ({ name, SPEED, SCROLLS_FOR_MS, LATE_AFTER_MS }) =>
      new Promise<Figures>((resolve) => {
        const list = document.querySelector(`[data-testid="${name}"]`);
        const box = document.body.appendChild(document.createElement('div'));
        box.style.cssText = 'position: fixed; width: 9px; height: 9px; background: red';
        const isEmptyAt = (y: number) => {
          const text = document.elementFromPoint(innerWidth / 2, y)?.textContent ?? '';
          // The list itself holds the texts of many rows.
          return text === '' || text.length > 100;
        };
        // Not only a gap, or a part without words.
        const isEmpty = () => [0, 24, 48].every((more) => isEmptyAt(innerHeight / 2 + more));
        const seen = { frames: 0, late: 0, empty: 0 };
        let first = 0;
        let last = 0;
        const step = (now: number) => {
          first ||= now;
          last ||= now;
          seen.frames++;
          if (now - last > LATE_AFTER_MS) seen.late++;
          if (list && isEmpty()) seen.empty++;
          if (now - first > SCROLLS_FOR_MS) {
            resolve({ late: (seen.late / seen.frames) * 100, empty: (seen.empty / seen.frames) * 100 });
            return;
          }
          list?.scrollBy(0, ((now - last) * SPEED) / 1000);
          box.style.transform = `translateX(${seen.frames}px)`;
          last = now;
          requestAnimationFrame(step);
        };
        requestAnimationFrame(step);
      }),
    { name: list, SPEED, SCROLLS_FOR_MS, LATE_AFTER_MS },
  );

interface Scrolled {
  /** As it is called in the figures. */
  title: string;
  testId: string;
  viewport?: { width: number; height: number };
  /** Leads an empty page to the list, with its first rows in view. */
  open: (page: Page) => Promise<void>;
}

const PHONE = { width: 390, height: 844 };

/** A list at full speed, beside an empty page that moves. They take turns. */
export async function scrolled(
  browser: Browser,
  service: Service,
  { title, testId, viewport = PHONE, open }: Scrolled,
): Promise<string> {
  const app: Figures[] = [];
  const floor: Figures[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ baseURL: service.url, viewport, locale: 'en-US' });
    await open(page);
    await page.waitForTimeout(RESTS_FOR_MS);
    app.push(await watch(page, testId));
    await page.goto('about:blank');
    floor.push(await watch(page));
    await page.close();
  }
  const shown = (runs: Figures[], name: keyof Figures) => median(runs.map((run) => run[name])).toFixed(1);
  return (
    `${title} at full speed: ${shown(app, 'late')} of 100 frames over ${LATE_AFTER_MS} ms (empty page: ${shown(floor, 'late')}), ` +
    `${shown(app, 'empty')} of 100 without their rows`
  );
}
