import type { Page } from '@playwright/test';

import { launch } from './launch.ts';
import { openPair } from './openPair.ts';

const LESSONS = 10;
const MESSAGES = 30;
/** The last animations and timers of a lesson are over by then. */
const RESTS_FOR_MS = 6000;
/** What runs often is compiled again and again, which takes more room than all that lessons could leave. */
const UNCOMPILED = '--js-flags=--no-sparkplug --no-maglev --no-opt';

/** In MB, without what nobody holds any more. */
async function memoryOf(page: Page): Promise<number> {
  await page.waitForTimeout(RESTS_FOR_MS);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await devtools.detach();
  return usedSize / 1e6;
}

/** What lessons leave behind, once the first one has brought its code and what the app keeps of any. */
export async function memory(): Promise<string[]> {
  const browser = await launch(UNCOMPILED);
  const { service, learner, openLesson } = await openPair(browser);
  const holdLesson = async () => {
    await openLesson();
    for (let at = 1; at <= MESSAGES; at++) await service.control('teacher', { do: 'message', text: `Message ${at}` });
    await service.control('teacher', { do: 'sticker' });
    await learner.getByText(`Message ${MESSAGES}`, { exact: true }).waitFor();
    await service.control('teacher', { do: 'close' });
    // The rating, then the popups after a lesson.
    for (const name of ['Close', 'Ok', 'Skip']) await learner.getByRole('button', { name, exact: true }).click();
    await learner.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await holdLesson();
  const before = await memoryOf(learner);
  for (let lesson = 0; lesson < LESSONS; lesson++) await holdLesson();
  const left = (await memoryOf(learner)) - before;
  await browser.close();
  await service.close();
  const [more, first] = [left, before].map((size) => size.toFixed(1));
  return [`${LESSONS} lessons in a row leave ${more} MB behind (the app after one lesson: ${first} MB)`];
}
