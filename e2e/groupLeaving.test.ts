import type { Page } from '@playwright/test';

import { inRoom, isInside, joinTeaRoom, openLobby, ROOMS } from './groupTalk.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const MINH_ID = 1004;

test.use({ isOnCamera: true });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
/** Of the room's own page. */
const clock = (page: Page) => page.getByText(/^\d\d:\d\d$/);

test.beforeEach(({ page }) => openAs(page, MINH));

test('a learner leaves a room, and says how it was', async ({ page, service }) => {
  await joinTeaRoom(page);
  await page.goBack();
  await button(page, 'Stay in room').click();
  await button(page, 'Go back').click();
  await expect(button(page, 'Leave and end room')).toHaveCount(0);
  await button(page, 'Leave room').dblclick();
  await expect(page.getByRole('heading', { name: 'Group Talk' })).toBeVisible();

  const rating = dialog(page, 'Please rate the room');
  await rating.getByRole('radio', { name: 'Good', exact: true }).click();
  await rating.getByRole('textbox').fill('More tea!');
  await service.fault({ path: '/feedbacks/create', body: { error_code: 1, message: 'Not now.' } });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await button(page, 'Submit').dblclick();
  await expect(rating).toHaveCount(0);
  expect(await service.requests('/community-rooms/leave')).toHaveLength(1);
  const [, sent, ...more] = await service.requests('/feedbacks/create');
  expect(sent?.body).toMatchObject({ rate_detail: [{ type: 1, star: 4, text: 'More tea!' }] });
  expect(more).toEqual([]);
});

test('whoever leaves without a network is taken out of the room later, also by the next start', async ({
  page,
  context,
}) => {
  await joinTeaRoom(page);
  await context.setOffline(true);
  await button(page, 'Go back').click();
  await button(page, 'Leave room').click();
  await expect(clock(page)).toHaveCount(0);
  await page.goto('about:blank');
  await context.setOffline(false);
  expect(await isInside(page, MINH)).toBe(true);
  await page.goto('/');
  await expect.poll(() => isInside(page, MINH)).toBe(false);
});

test('whoever takes the call of a teacher leaves the group room for the lesson', async ({ page, service }) => {
  await joinTeaRoom(page);
  await service.control('teacher', { do: 'offer', learner: MINH });
  await button(page, 'Accept').click();
  await expect(page).toHaveTitle('Room · Tavo');
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByText(/leave it first|connection lost/)).toHaveCount(0);
  expect(await isInside(page, MINH)).toBe(false);
});

test('what was typed and not sent goes with the room', async ({ page, service }) => {
  const chat = dialog(page, 'CHAT');
  const field = chat.getByRole('textbox');
  const write = async (text: string) => {
    await button(page, 'Chat').click();
    await expect(field).toHaveValue('');
    await field.fill(text);
    await button(page, 'Close').click();
    await expect(chat).toHaveCount(0);
  };
  await joinTeaRoom(page);
  await write('Only for Mai');
  await button(page, 'Chat').click();
  await expect(field).toHaveValue('Only for Mai');
  await button(page, 'Close').click();
  await button(page, 'Go back').click();
  await button(page, 'Leave room').click();

  await page.getByRole('button', { name: 'Join: A trip that went wrong' }).click();
  await write('Only for Min-ji');
  await service.control('teacher', { do: 'offer', learner: MINH });
  await button(page, 'Accept').click();
  await expect(page.getByRole('timer')).toBeVisible();
  await page.getByRole('button', { name: /^Chat/ }).click();
  await expect(dialog(page, 'Chat').getByRole('textbox')).toHaveValue('');
});

test('a room ends for everybody inside, and whoever was removed stays outside', async ({ page }) => {
  await joinTeaRoom(page);
  await inRoom(page, 'Mai', 'kick-member', ROOMS.tea, { target_user_id: MINH_ID });
  await button(page, 'I understand').click();
  await expect(clock(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Join: Coffee or tea' }).click();
  await expect(page.getByText('You were removed')).toBeVisible();

  await page.getByRole('button', { name: 'Join: A trip that went wrong' }).click();
  await expect(button(page, 'Chat')).toBeEnabled();
  await inRoom(page, 'Min-ji', 'leave', ROOMS.trip, { end_room: true });
  await expect(dialog(page, "Today's class has ended!")).toContainText('The host has ended the room.');
  await button(page, 'OK').click();
  await expect(page.getByRole('heading', { name: 'Group Talk' })).toBeVisible();
});

test('the recorded room plays, also after a try without a network', async ({ page }) => {
  await openLobby(page);
  await page.route('**/classdemo/*', (route) => route.abort());
  await button(page, 'Watch demo').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await page.unroute('**/classdemo/*');
  await button(page, 'Retry').click();
  const video = page.locator('video');
  await expect.poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime)).toBeGreaterThan(0.5);
  await button(page, 'Go back').click();
  await expect(video).toHaveCount(0);
});
