import type { Page } from '@playwright/test';

import { openAs } from '../../e2e/openAs.ts';
import { median } from './median.ts';
import { scrolled } from './scrolled.ts';
import type { Stage } from './Stage.ts';

const LESSONS = 200;
const LEARNER = '0900000001';
const LIST = 'lessons';
/** What the app does after its start isn't the course's. */
const RESTS_FOR_MS = { full: 1500, short: 0 };
/** The learner has opened the course by then, and waits for its lessons. */
const ANSWERS_AFTER_MS = { full: 4000, short: 1000 };

/** From the service's answer until the learner's lesson is in view, in ms. */
async function timeToStand(page: Page): Promise<number> {
  const time = await page.waitForFunction((list) => {
    const texts = [...document.querySelectorAll(`[data-testid="${list}"] [dir="auto"]`)];
    const start = texts.find(({ textContent }) => textContent === 'Start')?.getBoundingClientRect();
    if (!start || start.top > innerHeight) return 0;
    const answers = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const answer = answers.find(({ name }) => /\/roadmap\/\d+$/.test(name));
    return answer && performance.now() - answer.responseEnd;
  }, LIST);
  return Number(await time.jsonValue());
}

/** The learner is in the middle of a long course. */
export async function course(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  await service.control('pages', { lessons: LESSONS });
  const times: number[] = [];
  const title = `Course of ${LESSONS} lessons`;
  const figures = await scrolled(stage, browser, service, {
    title,
    testId: LIST,
    async open(page) {
      await service.fault({ path: '/roadmap/2', delayMs: ANSWERS_AFTER_MS[stage.extent], times: 2 });
      await openAs(page, LEARNER);
      const course = page.getByText('Everyday English').first();
      await course.waitFor();
      await page.waitForTimeout(RESTS_FOR_MS[stage.extent]);
      const [time] = await Promise.all([timeToStand(page), course.click()]);
      times.push(time);
    },
  });
  return [`${title} stands at the learner's ${median(times).toFixed(0)} ms after the service's answer`, figures];
}
