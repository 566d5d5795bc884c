import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/** The sheet on top. */
const sheet = (page: Page) => page.getByRole('dialog').last();
const button = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true });

async function openRecordings(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Recorded lessons' }).click();
  await expect(sheet(page).getByText('Topic: Living with other people')).toBeVisible();
}

/** Some learners press everything twice. */
async function openProfile(page: Page, name: string): Promise<void> {
  await button(page, name).dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(2);
}

async function closeProfile(page: Page): Promise<void> {
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(1);
}

test.beforeEach(async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await openRecordings(page);
});

test('a learner makes friends among those who took a lesson, and finds everything as it was left', async ({
  page,
  service,
}) => {
  // Whom the button means is known before the profile has come.
  await service.fault({ method: 'GET', path: '/v1.2/users/1101', delayMs: 1500 });
  await openProfile(page, 'Mai');
  await button(page, 'Add friend').dblclick();
  await expect(button(page, 'Cancel')).toBeVisible();
  await expect(sheet(page).getByText('Nurse in Da Nang')).toBeVisible();
  await closeProfile(page);
  await openProfile(page, 'Mai');
  await button(page, 'Cancel').click();
  await expect(button(page, 'Add friend')).toBeVisible();
  await closeProfile(page);

  await openProfile(page, 'Somsak');
  await button(page, 'Accept').click();
  await expect(button(page, 'Chat')).toBeVisible();
  await expect(sheet(page).getByText('Friends: 2')).toBeVisible();
  await page.reload();
  await openRecordings(page);
  await openProfile(page, 'Somsak');
  await button(page, 'Friends').click();
  await button(page, 'OK').dblclick();
  await expect(button(page, 'Add friend')).toBeVisible();
  await expect(sheet(page).getByText('Friends: 1')).toBeVisible();
});

test('what leads away from the recordings leaves no sheet above the next page', async ({ page, service }) => {
  await button(page, 'Listen').first().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Living with other people' })).toBeVisible();
  await page.goBack();

  await openRecordings(page);
  await openProfile(page, 'Somsak');
  await button(page, 'Accept').click();

  const answer = page.waitForResponse('**/chat/channels');
  await service.fault({ path: '/chat/channels', delayMs: 3000 });
  await button(page, 'Chat').click();
  await closeProfile(page);
  await answer;
  await page.waitForTimeout(300);
  await expect(page.getByRole('dialog')).toHaveCount(1);

  await openProfile(page, 'Somsak');
  await button(page, 'Chat').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
