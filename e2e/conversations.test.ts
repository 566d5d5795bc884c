import type { Page } from '@playwright/test';

import { giveKeyboard } from './keyboard.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';
const HOA = '0900000006';

const TALK = 'direct-1001-1004';

const talk = (page: Page) => page.getByRole('log');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const rows = (page: Page) => page.getByRole('main', { name: 'Chat' }).getByRole('button', { name: /\d\d\/\d\d|[AP]M/ });

async function openChats(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'See more' }).click();
  await page.getByRole('button', { name: 'Chat', exact: true }).click();
}

async function say(page: Page, text: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Message' }).fill(text);
  await page.getByRole('button', { name: 'Send' }).click();
}

test('two friends see at once what the other one writes, also in their lists', async ({ page, browser, baseURL }) => {
  const linh = await browser.newPage({ baseURL, locale: 'en-US' });
  await openAs(linh, LINH);
  await openChats(linh);
  await button(linh, /^Online Minh|^Minh/).click();
  await expect(talk(linh)).toBeVisible();

  await openAs(page, MINH);
  await openChats(page);
  await say(linh, 'Are we still on for tonight?');
  await expect(rows(page).first()).toHaveAccessibleName(/Linh Are we still on for.../);
  await rows(page).first().click();
  await expect(page.getByText('Online', { exact: true })).toBeVisible();
  await say(page, 'Of course!');
  await expect(talk(linh).getByText('Of course!')).toBeInViewport();
  // Minh has come after she opened the talk.
  await expect(linh.getByText('Online', { exact: true })).toBeVisible();

  const network = await networkOf(page);
  await network.cut();
  await say(page, 'At eight?');
  const resend = button(page, 'Submit error. Click to resend');
  await expect(resend).toBeVisible();
  await network.restore();
  await resend.click();
  await expect(talk(linh).getByText('At eight?')).toBeInViewport();
  await expect(resend).toBeHidden();
  await expect(talk(page).getByText('At eight?')).toHaveCount(1);
  await page.goBack();
  await expect(rows(page).first()).toHaveAccessibleName(/Linh At eight\?/);
  await linh.close();
});

test('a talk of weeks is read back to its beginning, and the keyboard leaves its end in view', async ({ page }) => {
  await giveKeyboard(page);
  await openAs(page, MINH);
  await openChats(page);
  await button(page, /Linh/).click();
  const newest = talk(page).getByText('I will be the boss.');
  await page.getByRole('textbox', { name: 'Message' }).click();
  await expect.poll(async () => ((await newest.boundingBox())?.y ?? 844) < 500).toBe(true);
  await talk(page).hover();
  await expect(async () => {
    await page.mouse.wheel(0, -400);
    await expect(talk(page).getByText('We talked about coffee last night')).toBeInViewport({ timeout: 100 });
  }).toPass();
});

test('links lead into the talk that they mean, once, and those to the Tavo team never to a friend', async ({
  page,
  service,
}) => {
  const open = (url: string) => service.control('link', { learner: MINH, url });
  await openAs(page, MINH);
  const support = page.getByRole('dialog', { name: 'Support' });
  // The app hears links from a moment after its tabs show.
  await expect(async () => {
    await open('tavo://chat/support-1004');
    await expect(support).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, 'Close').click();
  for (let time = 1; time <= 2; time++) {
    await open(`tavo://chat/${TALK}`);
    await expect(talk(page).getByText('I will be the boss.')).toBeVisible();
  }
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('who has no friends yet finds the way to them', async ({ page }) => {
  await openAs(page, HOA);
  await page.goto('/workbench/Chat');
  await expect(page.getByText('No conversation here')).toBeVisible();
  await button(page, 'Friends').click();
  await expect(page.getByRole('main', { name: 'Friends' })).toBeVisible();
});
