import type { Browser, Page } from '@playwright/test';

import type { Service } from '../../e2e/service.ts';
import { median } from './median.ts';
import type { Stage } from './Stage.ts';

const RUNS = { full: 5, short: 1 };
/** Points a second: a hard flick. */
const SPEED = 8000;
/** Before a tablet, with its three columns, comes to the end of 500 rows. */
const SCROLLS_FOR_MS = { full: 2300, short: 300 };
/** What the app does after its start isn't the list's. */
const RESTS_FOR_MS = { full: 1500, short: 0 };
/** Between two frames: one more than a screen with 60 frames a second needs has been left out. */
const LATE_AFTER_MS = 20;

interface Figures {
  /** Percent of frames that came late. */
  late: number;
  /** Percent of frames with no row in the middle of the screen. */
  empty: number;
}

type Watched = Window & { isEmpty: (list: Element) => boolean };

/** Must come before the page opens: lets it tell whether no row of a list stands in the middle of the screen. */
const watchRows = (page: Page): Promise<unknown> =>
  page.addInitScript(() => {
    const isEmptyAt = (list: Element, y: number) => {
      const part = document.elementFromPoint(innerWidth / 2, y);
      const text = (list.contains(part) && part?.textContent) || '';
      // The list itself holds the texts of many rows.
      return text === '' || text.length > 100;
    };
    // Not only a gap, or a part without words.
    const isEmpty = (list: Element) => [0, 24, 48].every((more) => isEmptyAt(list, innerHeight / 2 + more));
    Object.assign(window, { isEmpty });
  });

/** Moves the page's list in every frame, or only a box on an empty page, and watches the frames come. */
const watch = (page: Page, scrollsForMs: number, list?: string): Promise<Figures> =>
  page.evaluate(
    ({ name, SPEED, scrollsForMs, LATE_AFTER_MS }) =>
      new Promise<Figures>((resolve, reject) => {
        const { isEmpty } = window as unknown as Watched;
        const list = document.querySelector(`[data-testid="${name}"]`);
        const box = document.body.appendChild(document.createElement('div'));
        box.style.cssText = 'position: fixed; width: 9px; height: 9px; background: red';
        const seen = { frames: 0, late: 0, empty: 0 };
        let first = 0;
        let last = 0;
        const step = (now: number) => {
          first ||= now;
          last ||= now;
          seen.frames++;
          if (now - last > LATE_AFTER_MS) seen.late++;
          if (list && isEmpty(list)) seen.empty++;
          list?.scrollBy(0, ((now - last) * SPEED) / 1000);
          if (now - first > scrollsForMs) {
            if (list?.scrollTop === 0) reject(new Error(`"${name}" can't be scrolled`));
            resolve({ late: (seen.late / seen.frames) * 100, empty: (seen.empty / seen.frames) * 100 });
            return;
          }
          box.style.transform = `translateX(${seen.frames}px)`;
          last = now;
          requestAnimationFrame(step);
        };
        requestAnimationFrame(step);
      }),
    { name: list, SPEED, scrollsForMs, LATE_AFTER_MS },
  );

interface Scrolled {
  /** As it is called in the figures. */
  title: string;
  testId: string;
  viewport?: { width: number; height: number };
  /** Leads an empty page to the list. */
  open: (page: Page) => Promise<unknown>;
}

const PHONE = { width: 390, height: 844 };

/** A list at full speed, from its first rows on, beside an empty page that moves. They take turns. */
export async function scrolled(
  { extent }: Stage,
  browser: Browser,
  service: Service,
  { title, testId, viewport = PHONE, open }: Scrolled,
): Promise<string> {
  const app: Figures[] = [];
  const floor: Figures[] = [];
  for (let run = 0; run < RUNS[extent]; run++) {
    const page = await browser.newPage({ baseURL: service.url, viewport, locale: 'en-US' });
    await watchRows(page);
    await open(page);
    await page.waitForFunction((name) => {
      const list = document.querySelector(`[data-testid="${name}"]`);
      return list && !(window as unknown as Watched).isEmpty(list);
    }, testId);
    await page.waitForTimeout(RESTS_FOR_MS[extent]);
    app.push(await watch(page, SCROLLS_FOR_MS[extent], testId));
    await page.goto('about:blank');
    floor.push(await watch(page, SCROLLS_FOR_MS[extent]));
    await page.close();
  }
  const shown = (runs: Figures[], name: keyof Figures) => median(runs.map((run) => run[name])).toFixed(1);
  return (
    `${title} at full speed: ${shown(app, 'late')} of 100 frames over ${LATE_AFTER_MS} ms (empty page: ${shown(floor, 'late')}), ` +
    `${shown(app, 'empty')} of 100 without their rows`
  );
}
