import type { Page } from '@playwright/test';

import { drag } from './drag.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { BUILDS, expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';

const course = (page: Page, name: string) => page.getByRole('button', { name }).first();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const back = (page: Page) => page.getByRole('button', { name: 'Go back' });

for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    test.use({ build });

    test('a learner goes on with a course, looks at what a stage teaches, and comes back', async ({ page }) => {
      await openAs(page, LINH);
      await expect(heading(page, 'Ongoing')).toBeVisible();
      await expect(page.getByText('Your Level')).toBeVisible();

      await page.getByRole('button', { name: /Everyday English.*Continue/ }).dblclick();
      await expect(heading(page, 'Everyday English')).toBeVisible();
      await page.getByRole('button', { name: 'Learning Objectives (2/4)' }).dblclick();
      await expect(page.getByText('Tell the story of a special meal')).toBeVisible();

      await page.getByRole('button', { name: 'Close' }).click();
      await back(page).click();
      await expect(heading(page, 'Ongoing')).toBeVisible();
    });
  });
}

test('back while a course loads, then another one: nothing of the first shows', async ({ page, service }) => {
  await openAs(page, LINH);
  await expect(course(page, 'Finding your voice')).toBeVisible();
  await service.fault({ path: '/roadmap/3', delayMs: 1500 });
  const late = page.waitForResponse('**/roadmap/3');
  await course(page, 'Finding your voice').click();
  await expect(heading(page, 'Loading...')).toBeVisible();
  await back(page).click();

  await course(page, 'First words').click();
  await expect(heading(page, 'First words')).toBeVisible();
  await late;
  await page.waitForTimeout(300);
  await expect(heading(page, 'First words')).toBeVisible();
});

test('a tab whose code finds no network has its courses once that is back', async ({ page }) => {
  await openAs(page, MINH);
  const network = await networkOf(page);
  await network.cut();
  await page.getByRole('tab', { name: 'Courses' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toHaveCount(1);
  await network.restore();
  await expect(course(page, 'Finding your voice')).toBeVisible();
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('courses that could not be had come with a pull', async ({ page }) => {
    await page.route('**/v1.2/roadmap', (route) => route.fulfill({ json: { error_code: 500, data: [] } }));
    await openAs(page, LINH);
    // Once more the app tries by itself, as soon as it hears the service.
    await page.waitForTimeout(2000);
    await page.unroute('**/v1.2/roadmap');

    await drag(page, [200, 200], [200, 500]);
    await expect(course(page, 'Everyday English')).toBeVisible();
  });
});
