import type { Page } from '@playwright/test';

import { inRoom, openInRoom, ROOMS } from './groupTalk.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

test.use({ isOnCamera: true });
const MAI = 1101;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a host brings somebody to the stage, trusts them, and removes them after all', async ({ page, service }) => {
  await inRoom(page, MINH, 'join', ROOMS.own);
  await inRoom(page, 'Mai', 'join', ROOMS.own);
  await inRoom(page, 'Mai', 'raise-hands/create', ROOMS.own);
  await openInRoom(page, MINH, ROOMS.own);

  await service.fault({
    path: '/community-rooms/raise-hands',
    status: 400,
    body: { error_code: 9, message: 'No list.' },
  });
  await page.getByRole('button', { name: /^Raise hand/ }).click();
  const hands = page.getByRole('dialog', { name: 'Raised hands' });
  await expect(hands.getByRole('heading', { name: 'No list.' })).toBeVisible();
  await hands.getByRole('button', { name: 'Retry' }).click();
  const hand = hands.getByRole('group', { name: 'Mai' });
  const invitations = '/community-rooms/speaking-invitations/create';
  const refusal = { error_code: 3503, message: 'Not now.' };
  await service.fault({ path: invitations, status: 400, body: refusal, delayMs: 500 });
  await hand.getByRole('button', { name: 'Add', exact: true }).dblclick();
  await expect(hand.getByRole('button', { name: 'Added' })).toBeVisible();
  await expect(page.getByText('Not now.')).toBeVisible();
  await hand.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(hand.getByRole('button', { name: 'Added' })).toBeVisible();
  expect(await service.requests(invitations)).toHaveLength(2);
  await inRoom(page, 'Mai', 'speaking-invitations/accept', ROOMS.own);
  await expect(hand).toHaveCount(0);
  await hands.getByRole('button', { name: 'Close' }).click();

  const decide = async (decision: string) => {
    await button(page, 'Mai').click();
    await page.getByRole('dialog', { name: 'Mai' }).getByRole('button', { name: decision, exact: true }).dblclick();
  };
  await decide('Allow camera');
  await decide('Set as admin');
  await decide('Remove administration');
  await decide('Turn off camera');
  await decide('Kick out of room');
  await button(page, 'Cancel').click();
  await decide('Kick out of room');
  await button(page, 'Kick').dblclick();
  await expect(button(page, 'Mai')).toHaveCount(0);
  const kicks = await service.requests('/kick-member');
  expect(kicks.map(({ body }) => body)).toEqual([{ community_room_id: ROOMS.own, target_user_id: MAI }]);
});

test('questions and decisions about a member go when the member leaves', async ({ page }) => {
  await openInRoom(page, MINH, ROOMS.own);
  await inRoom(page, 'Mai', 'join', ROOMS.own);
  await page.getByRole('button', { name: /^Listenner/ }).click();
  await button(page, 'Mai').click();
  const sheet = page.getByRole('dialog', { name: 'Mai' });
  await expect(sheet).toBeVisible();
  await inRoom(page, 'Mai', 'raise-hands/create', ROOMS.own);
  await expect(button(page, 'Agree')).toBeVisible();
  await inRoom(page, 'Mai', 'leave', ROOMS.own);
  await expect(sheet).toBeHidden();
  await expect(button(page, 'Agree')).toHaveCount(0);
  await expect(button(page, 'Raise hand')).toBeVisible();
});
