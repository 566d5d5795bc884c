/*
 * Measures the time from a teacher's press on "Accept" to the first sound at the learner, and the
 * same between two bare pages. `lesson` lets both take turns in one browser and compares the
 * medians. Each side notes its start in the page that makes the offer, and `firstSound` notes the
 * end in the page that listens.
 */
import type { BrowserContext, Page } from '@playwright/test';

import { watchMedia } from '../../e2e/media.ts';
import { openAs } from '../../e2e/openAs.ts';
import { median } from './median.ts';
import type { Stage } from './Stage.ts';

const RUNS = { full: 7, short: 1 };
/** Later it won't come any more. */
const SOUNDS_WITHIN_MS = 30_000;

/** When the page plays the first sound of its newest voice connection, in ms since 1970. */
const firstSound = (page: Page): Promise<number> =>
  page.evaluate(async (within) => {
    const { connections } = window as unknown as { connections: RTCPeerConnection[] };
    const end = performance.now() + within;
    while (performance.now() < end) {
      let played = 0;
      (await connections.at(-1)?.getStats())?.forEach((report: RTCInboundRtpStreamStats) => {
        // Counts the audio samples that have left the jitter buffer. Packets that have only
        // arrived leave it at 0, so any number above that means playing has begun.
        if (report.type === 'inbound-rtp' && report.kind === 'audio') played = report.jitterBufferEmittedCount ?? 0;
      });
      // `performance.now()` counts from each page's own start, so two pages can be compared only
      // with `timeOrigin` added. If one opened at 5000 and presses after 4000 ms, and the other
      // opened at 8000 and hears after 1300 ms, that makes 9300 - 9000 = 300 ms.
      if (played > 0) return performance.timeOrigin + performance.now();
      await new Promise((resolve) => setTimeout(resolve, 2));
    }
    throw new Error('No sound came');
  }, SOUNDS_WITHIN_MS);

/** From the teacher's press on "Accept" until the learner hears something, with everything that the app does between. */
async function joinLesson(learner: Page, teacher: Page): Promise<number> {
  await learner.goto('/workbench');
  await learner.getByRole('button', { name: 'Ask for a lesson' }).click();
  const accept = teacher.getByRole('button', { name: /^Accept/ });
  await accept.waitFor();
  // No teacher answers sooner, and the room's code comes meanwhile.
  await learner.waitForTimeout(1000);
  // Reads the clock and clicks within the page, so that the way from this script to the browser
  // isn't counted.
  const offered = await accept.evaluate((button: HTMLButtonElement) => {
    const now = performance.timeOrigin + performance.now();
    button.click();
    return now;
  });
  const time = (await firstSound(learner)) - offered;
  // The question about the camera.
  await learner.getByRole('button', { name: 'Cancel', exact: true }).click();
  // The learner has to be out of the room, back at the tabs, before the next run asks for a
  // lesson.
  await learner.getByRole('button', { name: 'Leave room' }).click();
  await learner.getByRole('dialog').getByRole('button', { name: 'Leave room' }).click();
  await learner.getByRole('tablist').waitFor();
  return time;
}

/** Two empty pages whose microphones are open already, and nothing between them but the offer and its answer. */
async function connectBarely(context: BrowserContext): Promise<number> {
  const [caller, listener] = await Promise.all([context.newPage(), context.newPage()]);
  for (const page of [listener, caller]) {
    await watchMedia(page);
    // A `BroadcastChannel` joins only pages of one origin in one browser context, so both open the
    // same address.
    await page.goto('/ping');
    await page.evaluate(async () => {
      const line = new BroadcastChannel('line');
      const connection = new RTCPeerConnection();
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      stream.getTracks().forEach((track) => connection.addTrack(track, stream));
      connection.ontrack = ({ streams: [theirs] }) => Object.assign(new Audio(), { srcObject: theirs }).play();
      // Candidates and descriptions can't be posted as they are, hence `toJSON`. The end of the
      // candidates comes as null, which is sent as undefined and passed over by the other page.
      connection.onicecandidate = ({ candidate }) => line.postMessage({ candidate: candidate?.toJSON() });
      const describe = async () => {
        // Without an argument this makes an offer or an answer, whichever the connection's state
        // calls for, so `describe` serves both pages.
        await connection.setLocalDescription();
        line.postMessage({ description: connection.localDescription?.toJSON() });
      };
      line.onmessage = async ({ data: { description, candidate } }) => {
        if (candidate) await connection.addIceCandidate(candidate);
        if (description) await connection.setRemoteDescription(description);
        // Only an offer is answered. The answer itself ends the exchange.
        if (description?.type === 'offer') await describe();
      };
      Object.assign(window, { describe });
    });
  }
  const offered = await caller.evaluate(() => {
    // Not awaited: the clock is to be read when the offer begins, not when it has been sent.
    void (window as unknown as { describe: () => Promise<void> }).describe();
    return performance.timeOrigin + performance.now();
  });
  const time = (await firstSound(listener)) - offered;
  await Promise.all([caller.close(), listener.close()]);
  return time;
}

/** How long a learner waits for the teacher's voice, beside what the browser itself needs. */
export async function lesson(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  const options = { baseURL: service.url, locale: 'en-US' };
  const [learner, teacher] = await Promise.all([browser.newPage(options), browser.newPage(options)]);
  const context = await browser.newContext(options);
  await watchMedia(learner);
  await teacher.goto('/teacher');
  await openAs(learner, '0900000004');
  const app: number[] = [];
  const floor: number[] = [];
  for (let run = 0; run < RUNS[stage.extent]; run++) {
    app.push(await joinLesson(learner, teacher));
    floor.push(await connectBarely(context));
  }
  return [
    `From the teacher's offer to sound: ${median(app).toFixed(0)} ms (two bare pages: ${median(floor).toFixed(0)} ms)`,
  ];
}
