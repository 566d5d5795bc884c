import { expect, type Page } from '@playwright/test';

import type { Phone } from './phone/Phone.ts';

type Watched = Window & { connections: RTCPeerConnection[] };

/** A page that was watched, or a played phone. */
type Side = Page | Phone;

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

/** Runs in the page, too, so it knows nothing of this file. */
async function flowOf(connections: RTCPeerConnection[]) {
  const open = connections.filter(({ connectionState }) => connectionState === 'connected');
  const flow = { others: open.length, sound: 0, pictures: 0 };
  for (const connection of open) {
    (await connection.getStats()).forEach((report: RTCInboundRtpStreamStats) => {
      if (report.type !== 'inbound-rtp') return;
      flow.sound += report.totalAudioEnergy ?? 0;
      flow.pictures += report.framesDecoded ?? 0;
    });
  }
  return flow;
}

/** How many others this side is connected with, and what has arrived from them: the energy of the sound, and pictures. */
export async function received(side: Side): Promise<Awaited<ReturnType<typeof flowOf>>> {
  if ('connections' in side) return flowOf(side.connections());
  const connections = await side.evaluateHandle(() => (window as unknown as Watched).connections);
  return connections.evaluate(flowOf);
}

/** This side hears and sees one other person (or only what `kinds` says), now and not only a while ago. */
export async function expectFlow(
  side: Side,
  timeout = 8000,
  kinds: readonly ('sound' | 'pictures')[] = ['sound', 'pictures'],
): Promise<void> {
  let before = await received(side);
  await expect
    .poll(
      async () => {
        const now = await received(side);
        // A new connection counts from zero, and one that is back from where it stood.
        if (now.others !== before.others || kinds.some((kind) => now[kind] < before[kind])) before = now;
        return { others: now.others, isFlowing: kinds.every((kind) => now[kind] > before[kind]) };
      },
      { timeout, intervals: [100] },
    )
    .toEqual({ others: 1, isFlowing: true });
}
