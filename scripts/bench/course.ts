import type { Browser, Page } from '@playwright/test';

import { openAs } from '../../e2e/openAs.ts';
import { Service } from '../../e2e/service.ts';
import { median } from './median.ts';
import { scrolled } from './scrolled.ts';

const LESSONS = 200;
const LEARNER = '0900000001';
const LIST = 'lessons';
/** What the app does after its start isn't the course's. */
const RESTS_FOR_MS = 1500;
/** The learner has opened the course by then, and waits for its lessons. */
const ANSWERS_AFTER_MS = 4000;

/** From the service's answer until the learner's lesson is in view, in ms. */
const timeToStand = (page: Page): Promise<number> =>
  page.evaluate(
    (list) =>
      new Promise<number>((resolve) => {
        const look = () => {
          const texts = [...document.querySelectorAll(`[data-testid="${list}"] [dir="auto"]`)];
          const start = texts.find(({ textContent }) => textContent === 'Start')?.getBoundingClientRect();
          if (!start || start.top > innerHeight) return requestAnimationFrame(look);
          const answers = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
          const answer = answers.find(({ name }) => /\/roadmap\/\d+$/.test(name));
          resolve(performance.now() - (answer?.responseEnd ?? NaN));
        };
        look();
      }),
    LIST,
  );

/** The learner is in the middle of a long course. */
export async function course(browser: Browser): Promise<string[]> {
  const service = await Service.start();
  await service.control('pages', { lessons: LESSONS });
  const times: number[] = [];
  const title = `Course of ${LESSONS} lessons`;
  const figures = await scrolled(browser, service, {
    title,
    testId: LIST,
    async open(page) {
      await service.fault({ path: '/roadmap/2', delayMs: ANSWERS_AFTER_MS, times: 2 });
      await openAs(page, LEARNER);
      const course = page.getByText('Everyday English').first();
      await course.waitFor();
      await page.waitForTimeout(RESTS_FOR_MS);
      const time = timeToStand(page);
      await course.click();
      times.push(await time);
    },
  });
  await service.close();
  return [`${title} stands at the learner's ${median(times).toFixed(0)} ms after the service's answer`, figures];
}
