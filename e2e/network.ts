import type { Page } from '@playwright/test';

const FAST = 1e8;

/**
 * The page's whole network, with a switch: requests, WebSockets and the packets of voice and video. A voice connection
 * obeys it only when it was made afterwards.
 */
export async function networkOf(page: Page): Promise<{ cut(): Promise<void>; restore(): Promise<void> }> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  const set = async (offline: boolean) => {
    await devtools.send('Network.emulateNetworkConditions', {
      offline,
      latency: 1,
      downloadThroughput: FAST,
      uploadThroughput: FAST,
      packetLoss: offline ? 100 : 0,
    });
  };
  await set(false);
  return { cut: () => set(true), restore: () => set(false) };
}
