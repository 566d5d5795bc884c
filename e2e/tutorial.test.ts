import type { Page, Route } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const GUIDE = '/workbench/BlockTutorialComponent';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const level = (page: Page, name: string) => page.getByRole('group', { name }).getByRole('button');
const player = (page: Page) => page.getByText('Teacher Amy');
const askForLevel = (page: Page) => button(page, 'Watch').first().click();

test('a demo class is fetched once, also behind a closed sheet, and then plays at once', async ({ page }) => {
  const waiting: Route[] = [];
  await page.route('**/roomdemo/*.mp4', (route) => void waiting.push(route));
  await openAs(page, LINH);
  await page.goto(GUIDE);

  await test.step('a download that fails says so, and can be tried again', async () => {
    await askForLevel(page);
    await level(page, 'Beginner').click();
    await expect(level(page, 'Beginner')).toHaveText('0%');
    await expect.poll(() => waiting.length).toBe(2);
    await Promise.all(waiting.splice(0).map((route) => route.abort()));
    await expect(page.getByText('Connection is unstable, please try again later.')).toBeVisible();
    await expect(level(page, 'Beginner')).toHaveText('Watch');
  });

  await test.step('closed during the download, nothing opens later', async () => {
    await level(page, 'Beginner').click();
    await expect.poll(() => waiting.length).toBe(2);
    await button(page, 'Close').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await askForLevel(page);
    await expect(level(page, 'Beginner')).toHaveText('0%');
    await Promise.all(waiting.splice(0).map((route) => route.continue()));
    await expect(level(page, 'Beginner')).toHaveText('Watch');
    await page.waitForTimeout(500);
    expect(await player(page).count()).toBe(0);
  });

  await test.step('the next "Watch" plays at once, also after a restart without the videos’ host', async () => {
    await page.reload();
    await askForLevel(page);
    await level(page, 'Beginner').click();
    await expect(player(page)).toBeVisible();
    const isPlaying = () =>
      page.locator('video').evaluateAll((all: HTMLVideoElement[]) => all.map(({ currentTime }) => currentTime > 0));
    await expect.poll(isPlaying).toEqual([true, true]);
    expect(waiting).toEqual([]);
  });
});

test('the free lesson is asked for once, and the guide follows it until it begins', async ({ page, service }) => {
  await openAs(page, LINH);
  await page.goto(GUIDE);
  await service.fault({ path: '/users/update-demo-class', delayMs: 500 });
  await button(page, 'Get 1 Free Trial class').dblclick();
  await expect(page.getByText('Register successful!')).toBeVisible();
  expect(await service.requests('/users/update-demo-class')).toHaveLength(1);

  const stands = (registration_status: number) => service.control('learner', { learner: LINH, registration_status });
  await stands(1);
  await button(page, 'I need further information').click();
  await expect(page.getByText('Within 24h, Tavo will contact you for further information')).toBeVisible();

  await stands(5);
  await button(page, 'Join').click();
  await expect(page.getByRole('heading', { name: 'Select Teacher' })).toBeVisible();
  await button(page, 'Close').click();

  await stands(3);
  await expect(page.getByText("It's time for class")).toBeVisible();
  await button(page, 'Join').click();
  await expect(button(page, 'Leave room')).toBeVisible();
});
