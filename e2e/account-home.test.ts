import type { Page } from '@playwright/test';

import { drag } from './drag.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const main = (page: Page, name: string) => page.getByRole('main', { name, exact: true });

async function openProfile(page: Page, learner = MINH): Promise<void> {
  await openAs(page, learner);
  await page.getByRole('tab', { name: 'Profile' }).click();
}

test('the profile tells what a learner owns and owes, each time it comes back', async ({ page, service }) => {
  await openProfile(page);
  await expect(button(page, /^Sessions learned/)).toHaveText(/\d+\/126$/);
  await button(page, 'See details').click();
  await expect(page.getByText('Sessions remained: 88 sessions')).toBeVisible();
  await expect(page.getByRole('timer')).toHaveText(/^05:1\d:/);

  await button(page, 'Pay').click();
  await expect(main(page, 'Transaction details')).toBeVisible();
  await service.control('learner', { learner: MINH, sessions_left: 0 });
  const refusal = { error_code: 1, message: 'Not now.', data: [] };
  await service.fault({ path: '/payment/purchased-packages', status: 200, body: refusal });
  await page.goBack();
  await expect(page.getByText('You have used up all the sessions.')).toBeVisible();
  // What can't be had now is no reason to forget a payment.
  await expect(page.getByRole('timer')).toBeVisible();
});

const UNPLACED = -2;
const shops = [
  ['a learner in Vietnam', MINH, {}, 'Course upgrade'],
  ['one from abroad', 'chai@tavo.example', {}, 'Pricing'],
  ['one from abroad whose level nobody knows', 'chai@tavo.example', { level: UNPLACED }, 'Course upgrade'],
] as const;

for (const [who, learner, fields, shop] of shops) {
  test(`"Purchase a course" leads ${who} to "${shop}"`, async ({ page, service }) => {
    await service.control('learner', { learner, ...fields });
    await openProfile(page, learner);
    await button(page, 'Purchase a course').click();
    await expect(main(page, shop)).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Profile' })).toHaveCount(0);
  });
}

test('whoever has no course yet buys in a tab', async ({ page }) => {
  await openProfile(page, 'bella@tavo.example');
  await button(page, 'Purchase a course').click();
  await expect(page.getByRole('tab', { name: 'Pricing', selected: true })).toBeVisible();
});

test('the profile that a link opens leads on like the one in its tab', async ({ page, service }) => {
  await openAs(page, MINH);
  await expect(async () => {
    await service.control('link', { learner: MINH, url: 'tavo://profile/info' });
    await expect(button(page, 'Gifted Course')).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, 'See details').click();
  for (const [name, title] of [
    [/^Sessions learned/, 'Class history'],
    [/^Recent rating/, 'Rating history'],
    ['Favorite teacher', 'Favorite teacher'],
    ['Friends', 'Friends'],
  ] as const) {
    await button(page, name).click();
    await expect(main(page, title)).toBeVisible();
    await page.goBack();
    // It is the profile that was left, not another one.
    await expect(page.getByText('Sessions remained: 88 sessions')).toBeVisible();
  }

  await button(page, 'Gifted Course').click();
  await button(page, 'Speaking up in meetings').click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /gifted\/meetings\?platform=android&token=.+&lang=en$/);
  await expect(page.frameLocator('iframe').getByText('Disagree kindly')).toBeVisible();
});

test('a note for teachers outlives a refusal, and a reload', async ({ page, service }) => {
  const tick = (name: string) => page.getByRole('checkbox', { name });
  const words = page.getByRole('dialog').getByRole('textbox');
  await openProfile(page);
  await button(page, 'Note for teacher').click();
  await tick('Please speak slowly').click();
  await tick('Please use many pictures').click();
  await tick('Other').click();
  await words.fill('I am shy at first.');

  await service.fault({ path: '/users/setting', status: 200, body: { error_code: 1, message: 'Not now.' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(tick('Please speak slowly')).toBeChecked();
  await expect(words).toHaveValue('I am shy at first.');
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Note for teacher').click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await expect(tick('Please use many pictures')).toBeChecked();
  await expect(page.getByText('- I am shy at first.')).toBeVisible();
  await expect(words).toHaveValue('');
});

test('icons that could not be had come with the network', async ({ page, context }) => {
  await openProfile(page);
  await expect(button(page, 'Note for teacher')).toBeVisible();
  await context.setOffline(true);
  const missed = page.waitForEvent('requestfailed', (request) => request.url().includes('/icons/checkboxCircle'));
  await button(page, 'Note for teacher').click();
  const icon = page.waitForResponse((await missed).url());
  await context.setOffline(false);
  await icon;
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test("a pulled profile asks once, and keeps without a word what it can't have anew", async ({ page, service }) => {
    await openProfile(page);
    await expect(page.getByRole('timer')).toBeVisible();
    const path = '/users/me';
    const before = (await service.requests(path)).length;
    await service.fault({ path, status: 500, body: { error_code: 1, message: 'Not now.' }, delayMs: 1500 });
    const refused = page.waitForResponse((reply) => reply.url().endsWith(path) && reply.status() === 500);
    await drag(page, [200, 150], [200, 450]);
    await drag(page, [200, 150], [200, 450]);
    await refused;
    await page.waitForTimeout(300);
    // Now: a banner would go by itself.
    expect(await page.getByRole('alert').count()).toBe(0);
    await expect(button(page, /^Sessions learned/)).toHaveText(/\/126$/);
    expect(await service.requests(path)).toHaveLength(before + 1);
  });
});
