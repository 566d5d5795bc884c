import { expect, type Page } from '@playwright/test';

type Watched = Window & { connections: RTCPeerConnection[] };

/** Must come before the page opens: keeps hold of its voice and video connections, for `expectFlow`. */
export const watchMedia = (page: Page): Promise<unknown> =>
  page.addInitScript(() => {
    const connections: RTCPeerConnection[] = [];
    const Kept = class extends RTCPeerConnection {
      constructor(configuration?: RTCConfiguration) {
        super(configuration);
        connections.push(this);
      }
    };
    Object.assign(window, { connections, RTCPeerConnection: Kept });
  });

/** How many connections the page has made so far. */
export const connectionsOf = (page: Page): Promise<number> =>
  page.evaluate(() => (window as unknown as Watched).connections.length);

/** How many others the page is connected with, and what has arrived from them: the energy of the sound, and pictures. */
export const received = (page: Page) =>
  page.evaluate(async () => {
    const open = (window as unknown as Watched).connections.filter(
      ({ connectionState }) => connectionState === 'connected',
    );
    const flow = { others: open.length, sound: 0, pictures: 0 };
    for (const connection of open) {
      (await connection.getStats()).forEach((report: RTCInboundRtpStreamStats) => {
        if (report.type !== 'inbound-rtp') return;
        flow.sound += report.totalAudioEnergy ?? 0;
        flow.pictures += report.framesDecoded ?? 0;
      });
    }
    return flow;
  });

/** The page hears and sees one other person (or only what `kinds` says), now and not only a while ago. */
export async function expectFlow(
  page: Page,
  timeout = 8000,
  kinds: readonly ('sound' | 'pictures')[] = ['sound', 'pictures'],
): Promise<void> {
  let before = await received(page);
  await expect
    .poll(
      async () => {
        const now = await received(page);
        // A new connection counts from zero, and one that is back from where it stood.
        if (now.others !== before.others || kinds.some((kind) => now[kind] < before[kind])) before = now;
        return { others: now.others, isFlowing: kinds.every((kind) => now[kind] > before[kind]) };
      },
      { timeout, intervals: [100] },
    )
    .toEqual({ others: 1, isFlowing: true });
}
