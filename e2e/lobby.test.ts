import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { inRoom, openLobby, ROOMS } from './groupTalk.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

test.use({ isOnCamera: true });

const button = (page: Page, name: string) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const room = (page: Page, title: string) => page.getByRole('group', { name: title });
/** Of the room's own page. */
const clock = (page: Page) => page.getByText(/^\d\d:\d\d$/);

async function scrollTo(page: Page, title: string): Promise<void> {
  await page.getByRole('heading', { name: 'Group Talk' }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1200);
    await expect(room(page, title)).toBeAttached({ timeout: 300 });
  }).toPass();
  // On a busy machine the wheel may have gone on past it.
  await room(page, title).scrollIntoViewIfNeeded();
}

test('a learner looks for a room, and sees who comes and goes', async ({ page }) => {
  await openAs(page, MINH);
  await openLobby(page);
  await expect(room(page, 'Cooking for friends')).toContainText('Ongoing');
  const { data: opened } = await elsewhere<{ data: { id: string } }>(page, 'Ngoc', 'POST', '/community-rooms/create', {
    topic_title: 'Fresh from the oven',
    allow_raise: true,
    type: 1,
    recommend_level: 2201,
  });
  await expect(room(page, 'Fresh from the oven')).toContainText('Host');
  // The rooms on screen are listened to when the list has come to rest.
  await page.waitForTimeout(4000);
  await inRoom(page, 'Ngoc', 'join', opened.id);
  await expect(room(page, 'Fresh from the oven').getByRole('img', { name: 'Ngoc' })).toBeVisible();
  await inRoom(page, 'Ngoc', 'leave', opened.id, { end_room: true });
  await expect(room(page, 'Fresh from the oven')).toHaveCount(0);

  await scrollTo(page, 'Travelling alone');
  const bell = button(page, 'Booking: Travelling alone');
  await expect(bell).toHaveAttribute('aria-pressed', 'true');
  await bell.click();
  await expect(room(page, 'Travelling alone')).not.toContainText('Already booking');
  await page.getByRole('heading', { name: 'Group Talk' }).scrollIntoViewIfNeeded();

  await tab(page, 'By me').click();
  await expect(button(page, 'Join: Stand-up meetings')).toBeEnabled();
  await expect(button(page, 'Join: Football on Friday')).toBeDisabled();
  await expect(room(page, 'Cooking for friends')).toHaveCount(0);
  await button(page, 'Back').click();
  await openLobby(page);
  await expect(tab(page, 'By me')).toHaveAttribute('aria-selected', 'true');
});

test('of a numbered level the rooms leave out the first step, the demo room shows it all', async ({
  page,
  service,
}) => {
  const levels = [{ id: 2201, name: 'Elementary 1' }];
  await service.fault({ path: '/configurations/levels', body: { error_code: 0, data: levels } });
  await openAs(page, MINH);
  await openLobby(page);
  await expect(page.getByText('Elementary 1', { exact: true })).toHaveCount(1);
  await expect(page.getByText('Elementary', { exact: true })).not.toHaveCount(0);
});

test('a room is joined once, and after a restart the lobby leads back into it', async ({ page, service }) => {
  await openAs(page, MINH);
  await openLobby(page);
  const isFull = { error_code: 3519, message: 'It is full.' };
  await service.fault({ path: '/community-rooms/join', status: 200, body: isFull });
  await button(page, 'Join: Coffee or tea').click();
  await expect(page.getByText('It is full.')).toBeVisible();
  await button(page, 'Join: Coffee or tea').dblclick();
  await expect(clock(page)).toBeVisible();
  expect(await service.requests('/community-rooms/join')).toHaveLength(2);
  await page.reload();
  await openLobby(page);
  await expect(clock(page)).toBeVisible();
});

test('whoever leaves the lobby before a room has answered is in no room', async ({ page, service }) => {
  await openAs(page, MINH);
  await openLobby(page);
  await service.fault({ path: '/community-rooms/join', delayMs: 1500 });
  await button(page, 'Join: Coffee or tea').click();
  await button(page, 'Back').click();
  await expect.poll(() => service.requests('/community-rooms/leave')).toHaveLength(1);
  await openLobby(page);
  await page.waitForTimeout(2000);
  await expect(clock(page)).toHaveCount(0);
  await expect(button(page, 'Join: Coffee or tea')).toBeEnabled();
});

test('rooms that could not be fetched come with the network', async ({ page, context }) => {
  await openAs(page, MINH);
  await openLobby(page);
  await expect(room(page, 'Cooking for friends')).toBeVisible();
  await context.setOffline(true);
  await tab(page, 'By me').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await context.setOffline(false);
  await expect(room(page, 'Football on Friday')).toBeVisible();
});

test('a room that ended without a connection for events goes as soon as there is one', async ({ page }) => {
  let isCut = true;
  await page.routeWebSocket('**/mqtt', (socket) => void (isCut ? socket.close() : socket.connectToServer()));
  await openAs(page, MINH);
  await openLobby(page);
  await expect(room(page, 'Cooking for friends')).toBeVisible();
  await inRoom(page, 'Camille', 'leave', ROOMS.cooking, { end_room: true });
  isCut = false;
  await expect(room(page, 'Cooking for friends')).toHaveCount(0);
});
