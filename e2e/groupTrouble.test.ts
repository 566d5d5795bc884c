import type { Page } from '@playwright/test';

import { inRoom, isInside, joinTeaRoom, openLobby, ROOMS } from './groupTalk.ts';
import { loseAnswer } from './loseAnswer.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const MINH_ID = 1004;

test.use({ isOnCamera: true });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const lobby = (page: Page) => page.getByRole('heading', { name: 'Group Talk' });

/** A page that has nothing to do with the room, above it. */
async function openAccount(page: Page, service: Service): Promise<void> {
  await service.control('link', { learner: MINH, url: 'tavo://profile/me' });
  await expect(page).toHaveTitle('Account · Tavo');
}

test.beforeEach(({ page }) => openAs(page, MINH));

test('two windows show one room: the newer one is heard, and leaving there closes both', async ({ page }) => {
  await joinTeaRoom(page);
  const other = await page.context().newPage();
  await other.goto('/');
  await openLobby(other);
  await expect(button(other, 'Chat')).toBeEnabled();
  await expect(page.getByRole('heading', { name: 'Room disconnected' })).toBeVisible();
  await button(other, 'Go back').click();
  await button(other, 'Leave room').click();
  await expect(page.getByText('Room connection lost, please re-enter later')).toBeVisible();
  await expect(lobby(page)).toBeVisible();
  expect(await isInside(page, MINH)).toBe(false);
});

test('a kick and the end of a room are told on the page above it, and back skips it', async ({ page, service }) => {
  await joinTeaRoom(page);
  await openAccount(page, service);
  await inRoom(page, 'Mai', 'kick-member', ROOMS.tea, { target_user_id: MINH_ID });
  await expect(page.getByText('You have been kicked out of the room')).toBeVisible();
  await expect(page).toHaveTitle('Account · Tavo');
  await page.goBack();
  await expect(lobby(page)).toBeVisible();

  await button(page, /^Join: A trip that went wrong/).click();
  await expect(button(page, 'Chat')).toBeEnabled();
  await openAccount(page, service);
  await inRoom(page, 'Min-ji', 'leave', ROOMS.trip, { end_room: true });
  await page.getByRole('dialog', { name: "Today's class has ended!" }).getByRole('button', { name: 'OK' }).click();
  await expect(lobby(page)).toBeVisible();
});

test('a join whose answer got lost leads into the room all the same, from the lobby and from a link', async ({
  page,
  service,
}) => {
  await openLobby(page);
  await loseAnswer(page, '/community-rooms/join');
  await button(page, /^Join: Coffee or tea/).click();
  await expect(button(page, 'Chat')).toBeEnabled();
  await button(page, 'Go back').click();
  await button(page, 'Leave room').click();
  await page.getByRole('dialog', { name: 'Please rate the room' }).waitFor();
  await page.goBack();
  await button(page, 'Go back').click();

  await service.control('link', { learner: MINH, url: `tavo://community-rooms/${ROOMS.tea}` });
  await loseAnswer(page, '/community-rooms/join');
  await page.getByRole('dialog').getByRole('button', { name: 'Join', exact: true }).click();
  await expect(button(page, 'Chat')).toBeEnabled();
});

test('a room opens again, though the service lets the learner in with the same credential', async ({ page }) => {
  let credential: unknown;
  await page.route('**/community-rooms/join', async (route) => {
    const response = await route.fetch();
    const reply = (await response.json()) as { data: { credential: unknown } };
    reply.data.credential = credential ??= reply.data.credential;
    await route.fulfill({ response, json: reply });
  });
  await joinTeaRoom(page);
  await button(page, 'Go back').click();
  await button(page, 'Leave room').click();
  await page.getByRole('dialog', { name: 'Please rate the room' }).waitFor();
  await page.goBack();
  await button(page, /^Join: Coffee or tea/).click();
  await expect(page.getByText(/^\d\d:\d\d$/)).toBeVisible();
});

test('a learner who lost a room, as the service failed, leaves it with the lobby', async ({ page, service }) => {
  await joinTeaRoom(page);
  // The first second's look at the room is over.
  await expect.poll(async () => (await service.requests('/community-rooms/current')).length).toBe(1);
  await service.fault({ path: '/community-rooms/current', status: 500 });
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(page.getByText('Room connection lost, please re-enter later')).toBeVisible();
  expect(await isInside(page, MINH)).toBe(true);
  await button(page, 'Go back').click();
  await expect.poll(() => isInside(page, MINH)).toBe(false);
});

test('a microphone that opens after the learner has become a listener again is closed at once', async ({ page }) => {
  await page.addInitScript(() => {
    const devices = navigator.mediaDevices;
    const open = devices.getUserMedia.bind(devices);
    const held = Object.assign(window, { allow: () => {}, tracks: [] as MediaStreamTrack[] });
    devices.getUserMedia = async (wanted) => {
      if (wanted?.audio) await new Promise<void>((resolve) => (held.allow = resolve));
      const stream = await open(wanted);
      held.tracks.push(...stream.getAudioTracks());
      return stream;
    };
  });
  await page.reload();
  await joinTeaRoom(page);
  await inRoom(page, 'Mai', 'speaking-invitations/create', ROOMS.tea, { target_user_id: MINH_ID });
  await button(page, 'Agree').click();
  await expect(button(page, 'Turn on microphone')).toBeVisible();
  await inRoom(page, 'Mai', 'move-speaker-to-listener', ROOMS.tea, { target_user_id: MINH_ID });
  await expect(button(page, /microphone$/)).toHaveCount(0);
  await page.evaluate(() => (window as unknown as { allow: () => void }).allow());
  const states = () =>
    page.evaluate(() =>
      (window as unknown as { tracks: MediaStreamTrack[] }).tracks.map(({ readyState }) => readyState),
    );
  await expect.poll(states).toEqual(['ended']);
});
