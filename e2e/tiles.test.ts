import type { Page } from '@playwright/test';

import { expectFlow, received, watchMedia } from './media.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

test.use({ isOnCamera: true });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function askForLesson(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
}

test('the teacher sees the learner only after an "Ok", and both stay in the picture when the phone is turned', async ({
  page,
  browser,
  baseURL,
}) => {
  const teacher = await browser.newPage({ baseURL });
  await Promise.all([page, teacher].map(watchMedia));
  await teacher.goto('/teacher');
  await askForLesson(page);
  await button(teacher, 'Accept Minh').click();

  const preview = page.getByRole('dialog', { name: 'Do you want to turn on your camera??' });
  const secondsShown = () => preview.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(secondsShown).toBeGreaterThan(1);
  expect(await received(teacher)).toMatchObject({ others: 1, pictures: 0 });
  await button(page, 'Ok').click();
  await Promise.all([page, teacher].map((side) => expectFlow(side)));

  await expect(preview).toBeHidden();
  await page.evaluate(() => document.querySelectorAll('video').forEach((video) => video.setAttribute('data-old', '')));
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.locator('video')).toHaveCount(2);
  await expect(page.locator('video[data-old]')).toHaveCount(2);

  await button(teacher, "Learner's camera").click();
  await expect(page.locator('video')).toHaveCount(1);
  await expect(button(page, 'Turn off camera')).toHaveCount(0);
  await expect(teacher.getByText('In the room')).toBeVisible();
  await teacher.close();
});

test('a teacher can be liked, looked up and seen sending a sticker; a refused camera waits for a press', async ({
  page,
  context,
  service,
}) => {
  // Whatever is not granted here is refused.
  await context.grantPermissions(['microphone']);
  await askForLesson(page);
  const heart = page.getByRole('switch', { name: 'Favorite' });
  await expect(heart).toBeChecked();
  await heart.click();
  await expect(heart).not.toBeChecked();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const [request] = await service.requests('/rooms/request');
  const [accept] = await service.requests('/rooms/accept');
  const { moderator_id: id } = request!.body as { moderator_id: number };
  const { room_id } = accept!.body as { room_id: string };
  const payload = { sender: { id }, emotion_id: 103, room_id };
  await service.control('publish', { topic: `chat/room/${room_id}/emotion`, payload });
  const sticker = page.locator('img[src*="/stickers/"]');
  await expect(sticker).toHaveCount(1);
  await expect(sticker).toBeVisible();
  await expect(sticker).toHaveCount(0, { timeout: 7000 });

  await button(page, 'Allow camera').click();
  const explanation = page.getByRole('dialog', { name: 'Please allow access to your camera' });
  await explanation.getByRole('button', { name: 'Cancel' }).click();
  await button(page, /Teacher information/).click();
  await expect(page.getByRole('dialog', { name: 'Teacher information' })).toBeVisible();
});
