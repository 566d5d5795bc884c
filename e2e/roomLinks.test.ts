import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { inRoom, ROOMS } from './groupTalk.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { fillLogin } from './signIn.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

test.use({ isOnCamera: true });

const sheet = (page: Page) => page.getByRole('dialog');
const button = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('Enter password');

/** The app hears links from a moment after its tabs show. */
const follow = (service: Service, path: string, until: () => Promise<void>) =>
  expect(async () => {
    await service.control('link', { learner: MINH, url: `tavo://${path}` });
    await until();
  }).toPass();

test('a link leads to its room, and whoever knows the password gets in', async ({ page, service }) => {
  await openAs(page, MINH);
  await follow(service, `community-rooms/${ROOMS.private}`, () =>
    expect(sheet(page).getByText('Job interview practice')).toBeVisible({ timeout: 1000 }),
  );
  await button(page, 'Join').click();
  await button(page, 'Join room').click();
  await expect(page.getByText('Please enter the password')).toBeVisible();

  await field(page).fill('coffee');
  await field(page).press('Enter');
  await expect(page.getByText('The password is not right.')).toBeVisible();
  await expect(field(page)).toHaveValue('coffee');

  await service.fault({ path: '/community-rooms/join', body: { error_code: 1, message: 'Not this one.' } });
  await button(page, 'Join room').click();
  await expect(page.getByText('Not this one.')).toBeVisible();
  await expect(field(page)).toHaveValue('');

  await field(page).fill('tavo');
  await button(page, 'Join room').dblclick();
  await expect(page).toHaveTitle('Job interview practice, small group · Tavo');
  await expect(field(page)).toBeHidden();
  const inside = await elsewhere<{ room: { id: string } }>(page, MINH, 'GET', '/community-rooms/current');
  expect(inside.room.id).toBe(ROOMS.private);
  expect(await service.requests('/community-rooms/join')).toHaveLength(3);

  // Inside a room no link leads to another one.
  await service.control('link', { learner: MINH, url: `tavo://community-rooms/${ROOMS.planned}` });
  await service.control('link', { learner: MINH, url: 'tavo://profile/me' });
  await expect(page).toHaveTitle('Account · Tavo');
  expect(await service.requests(ROOMS.planned)).toEqual([]);
});

test('a friend’s link in a chat leads into the room', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.goto(`/workbench/ConversationScreen?${JSON.stringify({ channel_id: 'direct-1001-1004' })}`);
  const message = `Come in! ${service.url}/community-rooms/${ROOMS.tea}`;
  await page.getByRole('textbox', { name: 'Message' }).fill(message);
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByRole('log').getByRole('link', { name: ROOMS.tea }).click();
  await button(page, 'Join').click();
  await expect(page.getByRole('button', { name: 'Raise hand' })).toBeVisible();
});

test('a link to the lobby opens it once; one to a room that is over says so every time', async ({ page, service }) => {
  await openAs(page, MINH);
  const opensLobby = () => expect(page).toHaveTitle('Group Talk · Tavo', { timeout: 1000 });
  await follow(service, 'community-rooms', opensLobby);
  await follow(service, 'community-rooms', opensLobby);
  for (const _time of ['first', 'second']) {
    await service.control('link', { learner: MINH, url: 'tavo://community-rooms/5f01' });
    await expect(page.getByText('The invitation to join the room has expired')).toBeVisible();
    await expect(page.getByText('The invitation to join the room has expired')).toBeHidden();
  }
  // Any press, and the browser's way back is the app's.
  await page.keyboard.press('Shift');
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('whoever waits at a planned room’s link can join as soon as its host has started it', async ({
  page,
  service,
}) => {
  await openAs(page, '0900000001');
  await page.goto(`${service.url}/community-rooms/${ROOMS.own}`);
  await expect(button(page, 'Remind')).toBeVisible();
  await inRoom(page, MINH, 'join', ROOMS.own);
  await page.route('**/community-rooms/join', (route) => route.abort(), { times: 1 });
  await button(page, 'Join').click();
  const failure = page.getByText('Connection is unstable');
  await expect(failure).toBeVisible();
  await button(page, 'Join').click();
  await expect(page.getByRole('button', { name: 'Raise hand' })).toBeVisible();
  await expect(failure).toBeHidden({ timeout: 1000 });
});

test('a guest’s link waits for the sign-in, and opens once', async ({ page, service }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const address = `${service.url}/community-rooms/${ROOMS.planned}`;
  await page.goto(address);
  await page.getByRole('button', { name: 'Already a member? Log in' }).click();
  await page.reload();
  await page.getByRole('button', { name: 'Already a member? Log in' }).click();
  await fillLogin(page, MINH);
  await page.getByTestId('login.loginButton').click();

  await button(page, 'Copy').click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(address);
  const refusal = { error_code: 1, message: 'No reminders today.' };
  await service.fault({ path: '/community-rooms/reminders/create', status: 400, body: refusal });
  await button(page, 'Remind').click();
  await expect(page.getByRole('status').getByText(refusal.message)).toBeVisible();
  await button(page, 'Remind').click();
  await expect(button(page, 'Schedule reminded')).toBeVisible();
  // A banner would have told it a second time, and would still be there.
  expect(await page.getByRole('alert').count()).toBe(0);
  await button(page, 'Schedule reminded').click();
  await expect(button(page, 'Remind')).toBeVisible();

  await page.goBack();
  await expect(sheet(page)).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  // It would open before the second link has been followed.
  await follow(service, 'profile/me', () => expect(page).toHaveTitle('Account · Tavo', { timeout: 1000 }));
  await expect(sheet(page)).toHaveCount(0);
});

test.describe('without a camera', () => {
  // A lesson asks for one after a moment, and its question would cover the way out.
  test.use({ isOnCamera: false });

  test('a call leads from under a room’s sheet into the lesson, and no link out of it', async ({ page, service }) => {
    await openAs(page, MINH);
    await follow(service, `community-rooms/${ROOMS.private}`, () =>
      expect(button(page, 'Join')).toBeVisible({ timeout: 1000 }),
    );
    await service.control('teacher', { do: 'offer', learner: MINH });
    await page.getByRole('button', { name: 'Accept' }).click();
    const leave = page.getByRole('button', { name: 'Leave room' });
    await expect(leave).toBeVisible();
    await expect(button(page, 'Join')).toBeHidden();

    await service.control('link', { learner: MINH, url: `tavo://community-rooms/${ROOMS.planned}` });
    await leave.click();
    await button(page, 'Leave room').click();
    await expect(leave).toBeHidden();
    expect(await service.requests(ROOMS.planned)).toEqual([]);
  });
});
