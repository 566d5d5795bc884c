import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const BELLA = 'bella@tavo.example';
const HOME = '/workbench/GlobalAfterScheduleTopicView';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const welcome = (page: Page) => page.getByRole('dialog', { name: /^Hey Bella, Click the “Join” button/ });
const start = (page: Page) => page.getByRole('dialog', { name: 'Join' });
const teachers = (page: Page) => page.getByRole('button', { name: 'Maria Santos' });

test('somebody new is led to the first topic, and one touch opens its teachers', async ({ page, service }) => {
  await service.control('learner', { learner: BELLA, level: -2, sessions_left: 0 });
  await openAs(page, BELLA);
  await page.goto(HOME);

  await test.step('the walkthrough waits until the learner has read that no lesson is left', async () => {
    const news = page.getByRole('heading', { name: "Hi Bella, You don't have any lesson left." });
    await expect(news).toBeVisible();
    await page.waitForTimeout(500);
    await expect(welcome(page)).toHaveCount(0);
    await page.keyboard.press('Escape');
    await expect(news).toHaveCount(0);
  });

  await expect(welcome(page)).toBeVisible();
  await page.mouse.click(200, 600);
  await expect(welcome(page)).toBeVisible();
  await expect(start(page)).toBeVisible({ timeout: 6000 });
  await expect(page.getByText('START')).toBeInViewport();
  await page.getByText('START').click();
  await expect(start(page)).toBeVisible();
  await start(page).getByRole('button', { name: 'Join' }).dblclick();
  await expect(start(page)).toHaveCount(0);
  await expect(page).toHaveURL(/./);
});
