import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const field = (page: Page) => page.getByPlaceholder('Search topic');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Turns the wheel until there is nothing more to come. */
const scrollToEnd = (page: Page, isAtEnd: () => Promise<void>) =>
  expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 1500);
    await isAtEnd();
  }).toPass();

test('the search marks what is typed, and its results lead to a topic and back', async ({ page, service }) => {
  await service.control('pages', { size: 6 });
  await openAs(page, MINH);
  await button(page, 'Search').click();
  await field(page).pressSequentially('work');
  await expect(button(page, 'Saying no at work').getByText('work', { exact: true })).toBeVisible();

  await field(page).press('Enter');
  const count = page.getByText(/\d+ results for the keyword/);
  const total = Number.parseInt(await count.innerText(), 10);
  expect(total).toBeGreaterThan(6);
  const results = page.getByRole('button').filter({ has: page.locator('img[src*="/topics/"]') });
  await scrollToEnd(page, () => expect(results).toHaveCount(total, { timeout: 500 }));

  const title = await results.last().innerText();
  await results.last().click();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await page.goBack();
  await expect(results.last()).toBeInViewport();
});

test('typing on while a search runs ends with the text typed last', async ({ page, service }) => {
  await openAs(page, MINH);
  await button(page, 'Search').click();
  await service.fault({ path: '/search/type', delayMs: 1500 });
  await field(page).fill('food');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await field(page).fill('music');
  await expect(button(page, 'Music for every mood')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(button(page, 'Music for every mood')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
});

test('a hashtag shows all its topics, page after page', async ({ page, service }) => {
  await service.control('pages', { size: 6 });
  await openAs(page, MINH);
  await service.fault({ path: '/hash-tags/topics?*after=*', status: 500 });
  const travel = JSON.stringify({ id: 3, code: 'Travel', hashtagCount: 0, image: '' });
  await page.goto(`/workbench/ListHashtagScreen?${travel}`);
  const count = page.getByText(/^[1-9]\d* Topic$/);
  const total = Number.parseInt(await count.innerText(), 10);
  expect(total).toBeGreaterThan(6);
  await button(page, 'Retry').click();
  const topics = page.getByTestId('hashtagTopics').getByRole('link');
  await scrollToEnd(page, () => expect(topics).toHaveCount(total, { timeout: 500 }));
  expect(new Set(await topics.allInnerTexts()).size).toBe(total);

  const title = await topics.last().innerText();
  await topics.last().press('Enter');
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
});
