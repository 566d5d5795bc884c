import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** Its name is followed by its stars. */
const level = (page: Page, place: number) => page.getByRole('button', { name: `Level ${place} ` });
const course = (page: Page, name: string) => page.getByRole('heading', { name, exact: true, level: 1 });

async function pressLevel(page: Page, place: number) {
  await page.goto('/workbench/ListLevelRoadmapScreen');
  await level(page, place).click();
}

/** The list first goes to where the learner stands. */
async function scrollTo(page: Page, end: Locator) {
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(end).toBeInViewport({ timeout: 300 });
  }).toPass();
}

test('after the last lesson comes a test, the next course, or the word that one will follow', async ({
  page,
  service,
}) => {
  await service.control('learner', { learner: LINH, studied: 4 });
  await openAs(page, LINH);

  await test.step('the own level can be left by a test', async () => {
    await pressLevel(page, 2);
    await expect(course(page, 'Everyday English')).toBeVisible();
    await scrollTo(page, button(page, 'Join Test'));
    await button(page, 'Join Test').click();
    await expect(page.getByRole('heading', { name: 'Select Teacher' })).toBeVisible();
  });

  await test.step('another one leads to the next course, in place', async () => {
    await pressLevel(page, 5);
    await expect(course(page, 'Taking a stand')).toBeVisible();
    await scrollTo(page, button(page, 'View Roadmap'));
    await button(page, 'View Roadmap').dblclick();
    await expect(course(page, 'Speaking freely')).toBeVisible();
    await expect(page.getByText('Lesson 1', { exact: true })).toBeInViewport();
  });

  await test.step('the last one is not open yet', async () => {
    await scrollTo(page, page.getByText('Comming soon'));
    await expect(page.getByRole('heading', { name: 'At home in English' })).toBeVisible();
    await expect(button(page, 'View Roadmap')).toHaveCount(0);
  });
});

for (const [width, height] of [
  [1180, 820],
  [1024, 768],
  [820, 1180],
] as const) {
  test(`on a tablet of ${width} by ${height} the whole road is in view, and a level opens`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await openAs(page, MINH);
    await page.goto('/workbench/ListLevelRoadmapScreen');
    for (let place = 1; place <= 7; place++) {
      await expect(level(page, place)).toBeInViewport({ ratio: 0.99 });
    }
    await level(page, 3).click();
    await expect(course(page, 'Finding your voice')).toBeVisible();
  });
}

test('a level that takes long to open leaves a learner in peace who has gone elsewhere', async ({ page, service }) => {
  await openAs(page, MINH);
  await service.fault({ path: '/roadmap', delayMs: 1500 });
  const courses = page.waitForResponse('**/v1.2/roadmap');
  await pressLevel(page, 1);
  await button(page, 'Go back').click();
  await courses;
  await page.waitForTimeout(300);
  await expect(page.getByRole('tab', { name: 'Topics' })).toHaveAttribute('aria-selected', 'true');
});
