import type { Browser, Page } from '@playwright/test';

/** What one thread did without a pause. Times are in microseconds. */
interface Task {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur: number;
  /** So long the processor worked for it. */
  tdur?: number;
}

const MARK = 'the thread of the page';

/** What keeps the page's taps waiting while something goes on. */
export async function tasksDuring(browser: Browser, page: Page, act: () => Promise<unknown>): Promise<Task[]> {
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
  await page.evaluate((name) => performance.mark(name), MARK);
  await act();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: Task[] };
  const mark = traceEvents.find(({ name }) => name === MARK);
  return traceEvents.filter(
    ({ name, dur, pid, tid }) =>
      name === 'ThreadControllerImpl::RunTask' && dur > 0 && pid === mark?.pid && tid === mark.tid,
  );
}

/** In ms of the processor's time: what else the machine does counts for nothing. */
export const longestOf = (tasks: Task[]): number => Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
