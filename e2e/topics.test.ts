import type { Page } from '@playwright/test';

import { drag } from './drag.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const path = '/configurations/ui-blocks';

const tab = (page: Page) => page.getByRole('tab', { name: 'Topics' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const progress = (page: Page) => page.getByRole('progressbar', { name: 'Pre-intermediate' });
const teachers = (page: Page) => page.getByRole('heading', { name: 'Best Teachers' });
const top = async (page: Page, find: typeof progress) => (await find(page).boundingBox())?.y ?? 0;

/** What the service composes the tab of, the next time it is asked. */
const composed = (...types: string[]) => ({
  path,
  status: 200,
  body: { error_code: 0, data: types.map((type) => ({ type })) },
});

/** The app hears the service from a moment after its tabs show. */
const tellNews = (service: Service, expected: () => Promise<void>) =>
  expect(async () => {
    await service.control('learner', { learner: MINH });
    await expected();
  }).toPass();

test('the blocks stand in the service’s order, and its news come without placeholders', async ({ page, service }) => {
  await service.fault(composed('moderator_suggestion', 'something_new', 'progress'));
  await openAs(page, MINH);
  await expect(teachers(page)).toBeVisible();
  expect(await top(page, teachers)).toBeLessThan(await top(page, progress));

  await tellNews(service, async () => expect(await top(page, teachers)).toBeGreaterThan(await top(page, progress)));
  expect(await service.requests('/moderators/suggest')).toHaveLength(1);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a pull or two presses of the tab load anew, one press does not; a failed load loses nothing', async ({
    page,
    service,
  }) => {
    const loads = async () => (await service.requests(path)).length;
    await openAs(page, MINH);
    await expect(teachers(page)).toBeVisible();
    const before = await loads();

    await tab(page).click();
    await page.waitForTimeout(1000);
    expect(await loads()).toBe(before);

    await service.fault({ path, status: 200, body: { error_code: 500, message: 'Not now', data: [] } });
    await tab(page).dblclick();
    await expect.poll(loads).toBe(before + 1);
    await page.waitForTimeout(1000);
    await expect(progress(page)).toBeVisible();

    await drag(page, [200, 300], [200, 600]);
    await expect.poll(loads).toBe(before + 2);
    // What the blocks show comes anew, too.
    await expect.poll(async () => (await service.requests('/moderators/suggest')).length).toBe(3);
  });
});

test('topics that could not be had say why, and come when they are asked for again', async ({ page }) => {
  const blocks = '**/configurations/ui-blocks*';
  // As soon as it hears the service, the app asks again by itself.
  await page.routeWebSocket(/mqtt/, () => undefined);
  await page.route(blocks, (route) => route.fulfill({ json: { error_code: 500, message: 'Not now', data: [] } }));
  await openAs(page, MINH);
  await expect(page.getByText('Not now')).toBeVisible();
  await page.unroute(blocks);
  await button(page, 'Retry').click();
  await expect(progress(page)).toBeVisible();
});

test('topics that could not be had come as soon as the learner is back at them', async ({ page, service }) => {
  await service.fault({ path, status: 200, body: { error_code: 500, message: 'Not now', data: [] } });
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await tab(page).click();
  await expect(progress(page)).toBeVisible();
});

test('who has bought lessons is not asked to any more, back at the topics', async ({ page, service }) => {
  await service.control('learner', { learner: MINH, sessions_left: 0 });
  await openAs(page, MINH);
  const details = page.getByRole('button', { name: /^Details: / }).first();
  await details.click();
  await expect(button(page, 'Upgrade')).toBeVisible();
  await button(page, 'Close').click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await tellNews(service, async () => {
    await service.control('learner', { learner: MINH, sessions_left: 7 });
    await expect(page.getByText('7', { exact: true })).toBeVisible({ timeout: 1000 });
  });

  await tab(page).click();
  // A topic that is opened before the answer is in knows only what its card knew.
  await expect(async () => {
    await details.click();
    const canStudy = await button(page, 'Study').isEnabled();
    if (!canStudy) await button(page, 'Close').click();
    expect(canStudy).toBe(true);
  }).toPass();
});

test('topics that get locked say so, until the service unlocks them', async ({ page, service }) => {
  await openAs(page, MINH);
  await expect(progress(page)).toBeVisible();
  await service.fault(composed('progress', 'block_access'));
  await tab(page).dblclick();
  await expect(page.getByRole('heading', { name: 'Unlock "Daily topics" feature' })).toBeVisible();
  await expect(progress(page)).toBeHidden();
  await expect(button(page, 'Search')).toBeHidden();

  await tellNews(service, () => expect(progress(page)).toBeVisible({ timeout: 1000 }));
  await expect(button(page, 'Search')).toBeVisible();
});
