import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LEARNER = '0900000004';

/** What stands further down is drawn when the learner comes near. */
const scrollTo = (page: Page, target: Locator) =>
  expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 300);
    // It may have been drawn only when the wheel was past it.
    await target.scrollIntoViewIfNeeded({ timeout: 300 });
    await expect(target).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass({ intervals: [0] });

test('a card opens its topic, and the picture comes along', async ({ page, service }) => {
  await openAs(page, LEARNER);
  await scrollTo(page, page.getByText('Top Trending'));
  const card = page.getByRole('button', { name: 'At the airport' });
  const small = (await card.locator('img').getAttribute('src')) ?? '';
  const [, id] = /topics\/(\d+)\/256/.exec(small) ?? [];
  await service.fault({ path: `/topics/${id}`, delayMs: 5000 });
  await card.click();
  await expect(page.locator(`img[src="${small.replace('256', '512')}"]`)).toBeInViewport({ timeout: 2000 });
});

test('more topics come as one scrolls, and back from one of them leads to the same place', async ({ page }) => {
  await openAs(page, LEARNER);
  const last = page.getByRole('heading', { name: 'Animals' });
  await expect(page.getByRole('heading', { name: 'Work' })).toBeAttached();
  await expect(last).not.toBeAttached();
  await scrollTo(page, last);

  const card = page.getByRole('button', { name: 'Do zoos have a future?' });
  // This waits until nothing moves any more.
  await card.hover();
  const place = await card.boundingBox();
  await card.click();
  await page.getByRole('main', { name: 'Topic' }).waitFor();
  await page.goBack();
  await expect.poll(() => card.boundingBox()).toEqual(place);
});

test('hashtags come page by page, each once, and a page that could not be had is asked for again', async ({
  page,
  service,
}) => {
  await service.control('pages', { size: 4 });
  await service.fault({ path: '/hash-tags?*after=8*', status: 500 });
  await openAs(page, LEARNER);
  const hashtags = page.getByRole('button', { name: /^#/ });
  await scrollTo(page, hashtags.first());
  // Two pages fill the strip.
  await expect(hashtags).toHaveCount(8);

  await hashtags.first().hover();
  await page.mouse.wheel(400, 0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(hashtags).toHaveCount(12);
  expect(new Set(await hashtags.allInnerTexts()).size).toBe(12);
  expect(await service.requests('/hash-tags')).toHaveLength(4);
});

test('the older tab lists every topic, whose "Listen" opens above everything', async ({ page, service }) => {
  await openAs(page, LEARNER);
  await page.goto('/workbench/DailyOldTabScreen');
  await scrollTo(page, page.getByRole('heading', { name: "Today's topics" }));
  await page.getByRole('button', { name: 'Listen' }).first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');

  await service.control('learner', { learner: LEARNER, level: -2 });
  await page.getByRole('tab', { name: 'Advanced' }).click();
  await expect(page.getByRole('link', { name: 'Habits that are hard to break' })).toBeVisible();

  await service.control('learner', { learner: LEARNER, level: 2401 });
  const all = page.getByRole('button', { name: 'View all' });
  await scrollTo(page, all);
  await all.click();
  await expect(page.getByRole('heading', { name: 'Topics of different levels' })).toBeVisible();
  await page.goBack();
  await expect(all).toBeInViewport();
});
