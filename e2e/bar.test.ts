/*
 * Plays a learner in a lesson, in a real browser, and checks the microphone, the news of the chat
 * and the pictures around a lost connection. The tests enter the lesson through `startLesson`,
 * then act as the teacher through `service` or cut the network. Whether the learner is heard is
 * read from the tracks that the page sends, not from the look of its button. The test that reads
 * them calls `watchMedia` before it opens a page.
 */
import type { Page } from '@playwright/test';

import { watchMedia } from './media.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/**
 * Found by a pattern, as its name changes with its state: "Turn on microphone" or "Turn off
 * microphone".
 */
const microphone = (page: Page) => page.getByRole('button', { name: /microphone/ });

async function startLesson(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await page.getByRole('button', { name: 'Ask for a lesson' }).click();
  await expect(microphone(page)).toBeEnabled();
}

/** Whether the teacher hears the learner; undefined while they aren't connected. */
const isHeard = (page: Page): Promise<boolean | undefined> =>
  page.evaluate(() => {
    const { connections } = window as unknown as { connections: RTCPeerConnection[] };
    // Without a connected one the answer is undefined, neither true nor false: a test for silence
    // can't pass just because the call has broken down.
    const open = connections.find(({ connectionState }) => connectionState === 'connected');
    return open?.getSenders().some(({ track }) => track?.kind === 'audio' && track.enabled);
  });

/**
 * Asks every 50 ms and ends with the first answer that fits, so a press needn't last long to be
 * noticed.
 */
const expectHeard = (page: Page, is: boolean) => expect.poll(() => isHeard(page), { intervals: [50] }).toBe(is);

/** However a button can be held, and let go. */
async function waysToHold(page: Page) {
  // Playwright's own touchscreen can only tap; holding and sliding a finger takes the DevTools
  // protocol, which ties this to Chromium.
  const devtools = await page.context().newCDPSession(page);
  // The points are a rest parameter, so `touch('touchEnd')` sends an empty list, as the protocol
  // wants it once no finger is left.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  // Measured once for all the ways: the places below hold only while the button stays where it is.
  const box = (await microphone(page).boundingBox())!;
  const button = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const away = { x: button.x, y: button.y - 200 };
  return {
    'a finger': [() => touch('touchStart', button), () => touch('touchEnd')],
    'a finger that slides away': [() => touch('touchStart', button), () => touch('touchMove', away)],
    'the mouse, which then leaves the button': [
      () => page.mouse.move(button.x, button.y).then(() => page.mouse.down()),
      () => page.mouse.move(away.x, away.y),
    ],
    'a key': [() => page.keyboard.down('Space'), () => page.keyboard.up('Space')],
    'a key, in a window that loses the focus': [
      () => page.keyboard.down('Space'),
      () => page.evaluate(() => void window.dispatchEvent(new Event('blur'))),
    ],
  };
}

test('restricted by the teacher, a learner is heard only while the button is held', async ({ page, service }) => {
  const understand = async () => {
    const notice = page.getByRole('dialog', { name: 'There is a lot of noise around you' });
    await notice.getByRole('button', { name: 'I understood' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  // Before the lesson, as the connection that `isHeard` looks for is made in there.
  await watchMedia(page);
  await startLesson(page);
  await expectHeard(page, true);
  await service.control('teacher', { do: 'restrict' });
  await understand();
  // Asked once, without polling: when the notice has been closed, the learner must be silent
  // already.
  expect(await isHeard(page)).toBe(false);

  // Space goes to whatever has the focus.
  await microphone(page).focus();
  // Each way starts from silence, since the one before ended by waiting for it.
  for (const [way, [hold, letGo]] of Object.entries(await waysToHold(page))) {
    await test.step(way, async () => {
      await hold!();
      await expectHeard(page, true);
      await letGo!();
      await expectHeard(page, false);
    });
  }

  await page.reload();
  await understand();
  // The button is in use again, yet the restriction has outlasted the reload.
  await expect(microphone(page)).toBeEnabled();
  await expectHeard(page, false);
  await service.control('teacher', { do: 'allow' });
  // Being allowed isn't enough to be heard: the learner turns the microphone on, and then needn't
  // hold it.
  await page.getByRole('button', { name: 'Turn on microphone' }).click();
  await expectHeard(page, true);
});

test('news of the chat leaves the microphone in reach, and leads to the chat', async ({ page, service }) => {
  const say = (text: string) => service.control('teacher', { do: 'message', text });
  // `exact` keeps "Chat" from matching "Chat (2)", the name while two messages are unread.
  const chat = (name: string, expanded: boolean) => page.getByRole('button', { name, expanded, exact: true });
  await startLesson(page);
  await say('Good morning!');
  await say('Can you hear me?');
  // The later one takes the first one's place after a while.
  const toast = page.getByRole('status').getByRole('button', { name: /Good morning!|Can you hear me\?/ });
  await expect(toast).toBeInViewport({ ratio: 1 });
  // A click waits until nothing covers its target, so a toast over the button would use up these
  // two seconds and fail.
  await page.getByRole('button', { name: 'Turn off microphone' }).click({ timeout: 2000 });
  // A phone on its side: with so little height the toast comes closest to the button.
  await page.setViewportSize({ width: 740, height: 360 });
  await page.getByRole('button', { name: 'Turn on microphone' }).click({ timeout: 2000 });

  await expect(chat('Chat (2)', false)).toBeVisible();
  await toast.click();
  await expect(chat('Chat', true)).toBeVisible();
  await expect(toast).toHaveCount(0);
});

test('signs for a lost connection are there before, and stickers come after it', async ({ page }) => {
  // Answers from the browser's cache alone. `only-if-cached` is allowed just with `same-origin`,
  // and a miss may reject, which counts as not kept.
  const isKept = (sign: string) =>
    page.evaluate(
      (address) =>
        fetch(address, { cache: 'only-if-cached', mode: 'same-origin' }).then(
          ({ ok }) => ok,
          () => false,
        ),
      `/icons/${sign}.svg`,
    );
  const network = await networkOf(page);
  await startLesson(page);
  for (const sign of ['wifiOff', 'microMuted', 'microOff']) await expect.poll(() => isKept(sign), sign).toBe(true);

  await network.cut();
  // Opened while the network is cut, so that its pictures have to be fetched later.
  await page.getByRole('button', { name: 'Emoji' }).click();
  await expect(page.getByText('Reconnecting...')).toBeVisible();
  await network.restore();
  const sticker = page.getByRole('button', { name: 'Moods 1' }).locator('img');
  // An image has no natural width until it has loaded.
  await expect.poll(() => sticker.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
});
