import type { Page } from '@playwright/test';

import { inRoom, openInRoom, ROOMS } from './groupTalk.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const LINH = '0900000001';
const LINH_ID = 1001;
/** Its questions begin with this one. */
const INTERVIEW = 43;
const QUESTION = 'What are you good at?';

test.use({ isOnCamera: true });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('speakers see each other, and the host stands above them while the camera is on', async ({
  page,
  browser,
  baseURL,
}) => {
  await openInRoom(page, MINH, ROOMS.own);
  const linh = await browser.newPage({ baseURL });
  await inRoom(page, LINH, 'join', ROOMS.own);
  await inRoom(page, MINH, 'speaking-invitations/create', ROOMS.own, { target_user_id: LINH_ID });
  await inRoom(page, LINH, 'speaking-invitations/accept', ROOMS.own);
  await inRoom(page, MINH, 'update-camera-permission', ROOMS.own, { target_user_id: LINH_ID, status: true });
  await openInRoom(linh, LINH, ROOMS.own);

  const widthOf = async (name: string) => (await button(linh, name).boundingBox())?.width ?? 0;
  await expect(button(linh, 'Minh')).toBeVisible();
  expect(await widthOf('Minh')).toBe(await widthOf('You'));

  await button(linh, 'Allow camera').click();
  await button(page, 'Allow camera').click();
  for (const [side, name] of [
    [page, 'Linh'],
    [linh, 'Minh'],
    [linh, 'You'],
  ] as const) {
    const seconds = () =>
      side
        .getByLabel(name)
        .locator('video')
        .evaluate((video: HTMLVideoElement) => video.currentTime);
    await expect.poll(seconds).toBeGreaterThan(0);
  }
  expect(await widthOf('Minh')).toBeGreaterThan(2 * (await widthOf('You')));

  await button(page, 'Turn off camera').click();
  await expect.poll(() => widthOf('Minh')).toBe(await widthOf('You'));
  await expect(button(linh, 'Minh')).toHaveCount(1);

  // Whoever leads decides; everybody else gets to know people.
  await button(linh, 'Minh').click();
  await expect(linh.getByRole('dialog', { name: 'Profile' }).getByText('Minh')).toBeVisible();
  await button(page, 'Linh').click();
  await expect(page.getByRole('dialog', { name: 'Linh' })).toBeVisible();
  await linh.close();
});

test('a topic that failed to load can be fetched again, and the host takes it away', async ({ page, service }) => {
  await openInRoom(page, MINH, ROOMS.own);
  const offer = page.getByText(/^Choose a topic/);
  await expect(offer).toBeVisible();
  await service.fault({ path: `/topics/${INTERVIEW}`, status: 500 });
  await inRoom(page, MINH, 'change-topic', ROOMS.own, { topic_id: INTERVIEW });
  await button(page, 'Retry').click();
  await expect(page.getByRole('heading', { name: QUESTION })).toBeVisible();

  const alert = page.getByRole('dialog', { name: 'Are you sure you want to delete this topic?' });
  await button(page, 'Delete topic').click();
  await alert.getByRole('button', { name: 'Cancel' }).click();
  await expect(alert).toBeHidden();
  await expect(page.getByRole('heading', { name: QUESTION })).toBeVisible();
  await button(page, 'Delete topic').click();
  await alert.getByRole('button', { name: 'Delete topic' }).click();
  await expect(offer).toBeVisible();
  await expect(page.getByRole('heading', { name: QUESTION })).toHaveCount(0);
});

test('the host finds everybody who listens, but not himself', async ({ page }) => {
  await openInRoom(page, MINH, ROOMS.own);
  for (const learner of ['Mai', 'Tuan']) await inRoom(page, learner, 'join', ROOMS.own);
  await page.getByText('Listenner (2)').click();
  const listeners = page.getByRole('dialog', { name: 'Listenner (2)' });
  await expect(listeners.getByRole('button', { name: 'Mai' })).toBeVisible();
  await listeners.getByRole('button', { name: 'Tuan' }).click();
  await expect(listeners).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Tuan' }).getByText('Set as speaker')).toBeVisible();
});
