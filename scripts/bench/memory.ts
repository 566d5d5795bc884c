import type { Page } from '@playwright/test';

import { openPair } from './openPair.ts';
import type { Stage } from './Stage.ts';

const LESSONS = { full: 10, short: 1 };
const MESSAGES = { full: 30, short: 1 };
/** The last animations and timers of a lesson are over by then. */
const RESTS_FOR_MS = { full: 6000, short: 0 };
/** What runs often is compiled again and again, which takes more room than all that lessons could leave. */
const UNCOMPILED = '--js-flags=--no-sparkplug --no-maglev --no-opt';

/** In MB, without what nobody holds any more. */
async function memoryOf(page: Page, restsForMs: number): Promise<number> {
  await page.waitForTimeout(restsForMs);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await devtools.detach();
  return usedSize / 1e6;
}

/** What lessons leave behind, once the first one has brought its code and what the app keeps of any. */
export async function memory(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(UNCOMPILED), stage.serve()]);
  const { learner, openLesson } = await openPair(browser, service);
  const lessons = LESSONS[stage.extent];
  const messages = MESSAGES[stage.extent];
  const restsForMs = RESTS_FOR_MS[stage.extent];
  const holdLesson = async () => {
    await openLesson();
    for (let at = 1; at <= messages; at++) await service.control('teacher', { do: 'message', text: `Message ${at}` });
    await service.control('teacher', { do: 'sticker' });
    await learner.getByText(`Message ${messages}`, { exact: true }).waitFor();
    await service.control('teacher', { do: 'close', minutes: 25 });
    // The rating, then the popups after a lesson.
    for (const name of ['Close', 'Ok', 'Skip']) await learner.getByRole('button', { name, exact: true }).click();
    await learner.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await holdLesson();
  const before = await memoryOf(learner, restsForMs);
  for (let lesson = 0; lesson < lessons; lesson++) await holdLesson();
  const left = (await memoryOf(learner, restsForMs)) - before;
  const [more, first] = [left, before].map((size) => size.toFixed(1));
  return [`${lessons} lessons in a row leave ${more} MB behind (the app after one lesson: ${first} MB)`];
}
