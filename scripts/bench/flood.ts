import type { Browser, Locator, Page } from '@playwright/test';

import { median } from './median.ts';
import { openPair } from './openPair.ts';
import type { Stage } from './Stage.ts';
import { longestOf, tasksDuring } from './tasks.ts';

const RUNS = { full: 5, short: 1 };
const EVENTS = { full: 1000, short: 50 };
/** So many requests the service takes side by side. */
const AT_ONCE = 50;
/** Longer than any task of the page itself, which tells them apart. */
const HOLD_MS = { full: 1000, short: 300 };
/** By then the page has drawn what has come. */
const REST_MS = { full: 2000, short: 200 };

/** What can come in great number: what is said, and who may do what. */
const BURSTS = {
  'chat messages': { do: 'message', text: 'One of many' },
  "changes of the room's members": { do: 'allow' },
};

/** Leads to what the page shows of the last thing sent. */
type Send = () => Promise<Locator | undefined>;

/**
 * Holds the page still while something is sent, so that all of it arrives at once. Returns the longest task then,
 * until the page had shown the last of it.
 */
async function longestAfterHold({ extent }: Stage, browser: Browser, page: Page, send: Send): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  const tasks = await tasksDuring(browser, page, async () => {
    await devtools.send('Debugger.enable');
    const isHeld = new Promise((resolve) => devtools.once('Debugger.paused', resolve));
    await devtools.send('Debugger.pause');
    await isHeld;
    await page.waitForTimeout(HOLD_MS[extent]);
    const last = await send();
    await devtools.send('Debugger.disable');
    await last?.waitFor();
    await page.waitForTimeout(REST_MS[extent]);
  });
  await devtools.detach();
  const hold = tasks.reduce((longest, task) => (task.dur > longest.dur ? task : longest));
  return longestOf(tasks.filter(({ ts }) => ts > hold.ts + hold.dur));
}

/**
 * How long a burst of events keeps the learner's taps waiting in a lesson with video, slides and an open chat, beside
 * the same screen at rest.
 */
export async function flood(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  const { learner, openLesson } = await openPair(browser, service);
  const runs = RUNS[stage.extent];
  const events = EVENTS[stage.extent];
  await openLesson();
  const figures: string[] = [];
  for (const [name, act] of Object.entries(BURSTS)) {
    const busy: number[] = [];
    const idle: number[] = [];
    for (let run = 1; run <= runs; run++) {
      const last = `Last of ${name}, ${run}`;
      const sendAll: Send = async () => {
        for (let sent = 0; sent < events; sent += AT_ONCE) {
          await Promise.all(Array.from({ length: AT_ONCE }, () => service.control('teacher', act)));
        }
        await service.control('teacher', { do: 'message', text: last });
        return learner.getByText(last, { exact: true });
      };
      idle.push(await longestAfterHold(stage, browser, learner, async () => undefined));
      busy.push(await longestAfterHold(stage, browser, learner, sendAll));
    }
    const [longest, atRest] = [busy, idle].map((times) => median(times).toFixed(0));
    figures.push(`${events} ${name} at once block a lesson for at most ${longest} ms (at rest: ${atRest} ms)`);
  }
  return figures;
}
