import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
/** "Stand-up meetings without fear": Minh's own. */
const ROOM = { community_room_id: '5f0000000000001800000000' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const inRoom = (page: Page, learner: string, path: string) =>
  elsewhere(page, learner, 'POST', `/community-rooms/${path}`, ROOM);

test('a host leads a room by keys alone', async ({ page }) => {
  await page.clock.install();
  for (const learner of [MINH, 'Mai', 'Putri']) await inRoom(page, learner, 'join');
  await openAs(page, MINH);
  await page.goto('/workbench/GroupTalkScreen');
  await expect(button(page, 'Chat')).toBeEnabled();
  const press = async (name: string | RegExp, key = 'Enter') => {
    await button(page, name).focus();
    await page.keyboard.press(key);
  };

  // A sheet that another one has opened leads back to where that one was opened.
  await press(/^Listenner/);
  await press('Putri');
  await expect(page.getByRole('dialog', { name: 'Putri' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, /^Listenner/)).toBeFocused();

  // Whoever is on the way to an answer gets there, though each step takes long.
  await inRoom(page, 'Mai', 'raise-hands/create');
  await expect(button(page, 'Agree')).toBeVisible();
  await button(page, 'Emoji').focus();
  for (const next of ['Chat', 'Refuse', 'Agree']) {
    await page.clock.fastForward(4000);
    await page.keyboard.press('Tab');
    await expect(button(page, next)).toBeFocused();
  }
  await page.clock.fastForward(20_000);
  await page.keyboard.press('Enter');
  await expect(button(page, 'Chat')).toBeFocused();

  // Whose tile had the focus has gone: it stays on the stage.
  await inRoom(page, 'Mai', 'speaking-invitations/accept');
  await button(page, 'Mai').focus();
  await inRoom(page, 'Mai', 'leave');
  await expect(button(page, 'You')).toBeFocused();
});
