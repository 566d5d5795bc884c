import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const LINH = '0900000001';
const LINH_ID = 1001;
/** Minh's own, which he may open already. */
const ROOM = '5f0000000000001800000000';
/** Its questions begin with this one. */
const INTERVIEW = 43;
const QUESTION = 'What are you good at?';

test.use({ isOnCamera: true });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const inRoom = (page: Page, learner: string, path: string, more: object = {}) =>
  elsewhere(page, learner, 'POST', `/community-rooms/${path}`, { community_room_id: ROOM, ...more });

/** As after a reload: the lobby leads back into the room. */
async function enter(page: Page, learner: string): Promise<void> {
  await inRoom(page, learner, 'join');
  await openAs(page, learner);
  await page.goto('/workbench/GroupTalkScreen');
  await expect(button(page, 'Chat')).toBeEnabled();
}

test('speakers see each other, and the host stands above them while the camera is on', async ({
  page,
  browser,
  baseURL,
}) => {
  await enter(page, MINH);
  const linh = await browser.newPage({ baseURL });
  await inRoom(page, LINH, 'join');
  await inRoom(page, MINH, 'speaking-invitations/create', { target_user_id: LINH_ID });
  await inRoom(page, LINH, 'speaking-invitations/accept');
  await inRoom(page, MINH, 'update-camera-permission', { target_user_id: LINH_ID, status: true });
  await enter(linh, LINH);

  const widthOf = async (name: string) => (await button(linh, name).boundingBox())?.width ?? 0;
  await expect(button(linh, 'Minh')).toBeVisible();
  expect(await widthOf('Minh')).toBe(await widthOf('You'));

  await button(linh, 'Allow camera').click();
  await button(page, 'Allow camera').click();
  for (const [side, name] of [[page, 'Linh'], [linh, 'Minh'], [linh, 'You']] as const) {
    const seconds = () => side.getByLabel(name).locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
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

test('a topic that did not come can be asked for again, and only the host takes it away', async ({ page, service }) => {
  await enter(page, MINH);
  const offer = page.getByText(/^Choose a topic/);
  await expect(offer).toBeVisible();
  await service.fault({ path: `/topics/${INTERVIEW}`, status: 500 });
  await inRoom(page, MINH, 'change-topic', { topic_id: INTERVIEW });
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
  await enter(page, MINH);
  for (const learner of ['Mai', 'Tuan']) await inRoom(page, learner, 'join');
  await page.getByText('Listenner (2)').click();
  const listeners = page.getByRole('dialog', { name: 'Listenner (2)' });
  await expect(listeners.getByRole('button', { name: 'Mai' })).toBeVisible();
  await listeners.getByRole('button', { name: 'Tuan' }).click();
  await expect(listeners).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Tuan' }).getByText('Set as speaker')).toBeVisible();
});
