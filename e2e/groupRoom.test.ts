import type { Page } from '@playwright/test';

import { inRoom, openInRoom, ROOMS } from './groupTalk.ts';
import { networkOf } from './network.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const MINH_ID = 1004;

test.use({ isOnCamera: true });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const say = (service: Service, message: string) =>
  service.control('as', {
    learner: 'Mai',
    method: 'POST',
    path: '/v1.1/chat/messages',
    body: { room_id: ROOMS.tea, message, nonce: message },
  });

/** The next microphone that opens is the only one. Returns what unplugs it. */
async function lendMicrophone(page: Page): Promise<() => Promise<unknown>> {
  const lent = await page.evaluateHandle(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    const streams: MediaStream[] = [];
    mediaDevices.getUserMedia = async (wish) => {
      if (streams.length > 0) throw new DOMException('', 'NotFoundError');
      streams.push(await open(wish));
      return streams[0]!;
    };
    return streams;
  });
  return () => lent.evaluate(([stream]) => stream?.getTracks()[0]?.dispatchEvent(new Event('ended')));
}

test('a listener asks to speak, is invited, and is heard', async ({ page, service }) => {
  await openInRoom(page, MINH, ROOMS.tea);
  await expect(page).toHaveTitle('Coffee or tea? Defend your cup! · Tavo');
  await expect(button(page, /microphone$/)).toHaveCount(0);
  await button(page, 'Raise hand').dblclick();
  await expect(page.getByText('Your hand is up.', { exact: true })).toBeVisible();
  expect(await service.requests('/raise-hands/create')).toHaveLength(1);
  await button(page, 'Your hand is up').click();
  await expect(page.getByText('Your hand is still up.')).toBeVisible();

  await inRoom(page, 'Mai', 'speaking-invitations/create', ROOMS.tea, { target_user_id: MINH_ID });
  await button(page, 'Agree').click();
  await expect(button(page, 'Turn off microphone')).toBeVisible();
  await button(page, 'Raise hand').click();
  await expect(page.getByText('You can speak already.')).toBeVisible();
  await button(page, 'Turn off microphone').click();
  const unplug = await lendMicrophone(page);
  await button(page, 'Turn on microphone').click();
  await expect(button(page, 'Turn off microphone')).toBeVisible();
  await unplug();
  await expect(button(page, 'Turn on microphone')).toBeVisible();
  await expect(button(page, /camera$/)).toHaveCount(0);
  await inRoom(page, 'Mai', 'move-speaker-to-listener', ROOMS.tea, { target_user_id: MINH_ID });
  await expect(button(page, /microphone$/)).toHaveCount(0);
});

test('messages are counted until the chat is open, and a sticker rises over the room', async ({ page, service }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openInRoom(page, MINH, ROOMS.tea);
  await say(service, 'Tea, please');
  await say(service, 'With milk');
  await expect(button(page, 'Chat (2)')).toBeVisible();
  await page.getByRole('status').getByText('Tea, please').click();
  const chat = page.getByRole('dialog', { name: 'CHAT' });
  await expect(chat.getByText('With milk')).toBeVisible();
  await say(service, 'And sugar');
  await expect(chat.getByText('And sugar')).toBeVisible();
  // Translating and keeping belong to lessons.
  await expect(chat.getByRole('switch')).toHaveCount(0);
  await chat.getByRole('textbox').fill('Coffee');
  await button(page, 'Close').click();
  await expect(chat).toBeHidden();
  await expect(button(page, 'Chat')).toBeVisible();

  await service.control('link', { learner: MINH, url: 'tavo://profile/me' });
  await expect(page).toHaveTitle('Account · Tavo');
  await say(service, 'Where are you?');
  await page.getByRole('status').getByText('Where are you?').click();
  await expect(chat.getByText('Where are you?')).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Emoji').click();
  await page.getByRole('dialog', { name: 'Emoji' }).getByRole('button').first().click();
  const sticker = page.locator('img[src*="/stickers/"]').last();
  const heightOf = async () => (await sticker.boundingBox())?.y ?? 0;
  await expect(sticker).toBeVisible();
  const start = await heightOf();
  await expect.poll(heightOf).toBeLessThan(start - 20);
});

test('after half a minute without a network the voices are gone, and come back with it', async ({ page }) => {
  await page.clock.install();
  await openInRoom(page, MINH, ROOMS.tea);
  const network = await networkOf(page);
  await network.cut();
  await expect(page.getByText('Reconnecting...')).toBeVisible();
  await expect(button(page, 'Chat')).toBeEnabled();
  // It takes a few real seconds to notice.
  await expect(async () => {
    await page.clock.fastForward(15_000);
    await expect(page.getByRole('heading', { name: 'Room disconnected' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(button(page, 'Chat')).toBeDisabled();
  await network.restore();
  await page.clock.fastForward(10_000);
  await expect(button(page, 'Chat')).toBeEnabled();
  await expect(button(page, 'Join room')).toHaveCount(0);
});
