import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const BELLA = 'bella@tavo.example';
const HOME = '/workbench/GlobalAfterScheduleTopicView';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const welcome = (page: Page) => page.getByRole('dialog', { name: /^Hey Bella, Click the “Join” button/ });
const start = (page: Page) => page.getByRole('dialog', { name: 'Join' });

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

  await test.step('it goes on by itself, and the key that leads back ends it', async () => {
    await page.mouse.click(200, 600);
    await expect(welcome(page)).toBeVisible();
    await expect(start(page)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(start(page)).toHaveCount(0);
  });

  await test.step('two touches of "Join" open one page', async () => {
    await service.control('learner', { learner: BELLA, sessions_left: 1 });
    await page.reload();
    await expect(start(page)).toBeVisible({ timeout: 10_000 });
    await page.getByText('START').click();
    await expect(start(page).getByRole('button', { name: 'Join' })).toBeInViewport();
    await start(page).getByRole('button', { name: 'Join' }).dblclick();
    await expect(page.getByRole('heading', { name: 'Select Teacher' })).toBeVisible();
    await button(page, 'Close').click();
    await expect(page.getByRole('heading', { name: 'Food' })).toBeVisible();
  });

  await test.step('further down, a hashtag brings its topics', async () => {
    await page.mouse.move(200, 400);
    const culture = page.getByRole('radio', { name: '#Culture' });
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(culture).toBeAttached({ timeout: 300 });
    }).toPass();
    await culture.click();
    await expect(culture).toBeChecked();
    await expect(page.getByRole('link', { name: 'Good manners abroad' })).toBeVisible();
  });
});
