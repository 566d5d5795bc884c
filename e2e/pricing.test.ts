import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { holdAnswer } from './holdAnswer.ts';
import { loseAnswer } from './loseAnswer.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const BELLA = 'bella@tavo.example';
const EMMA = 'emma@tavo.example';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const radio = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const field = (page: Page) => page.getByRole('textbox', { name: 'Voucher' });
/** The row at the end of the checkout. */
const total = (page: Page) => page.getByText('Total', { exact: true }).locator('../..');
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const apply = async (page: Page, code: string) => {
  await field(page).fill(code);
  await button(page, 'Apply').click();
};

test('a learner from abroad chooses teachers, plan and payment, and pays less with a voucher', async ({
  page,
  service,
}) => {
  await openAs(page, BELLA);
  await expect(page.getByRole('heading')).toHaveText([
    'Pricing',
    'Choose teacher',
    'Choose your plan',
    'Payment methods',
    'Checkout',
  ]);

  await test.step('each kind of teacher has plans of its own', async () => {
    await expect(total(page)).toHaveText('Total$320');
    await radio(page, 'Filipinos').click();
    await expect(radio(page, /3 months/)).toBeChecked();
    await expect(total(page)).toHaveText('Total$160');
  });

  await test.step('a voucher is asked for again when another plan is chosen', async () => {
    await apply(page, 'halfyear');
    await expect(page.getByText('This voucher is only for the course')).toBeVisible();
    await service.fault({ path: '/payment/validate-voucher', delayMs: 400 });
    await radio(page, /6 months/).click();
    await expect(total(page)).toHaveText('Total$270');
    await expect(total(page)).toHaveText('Total240');
  });

  await test.step('what comes next has come to the top', async () => {
    const next = page.getByRole('heading', { name: 'Payment methods' });
    await expect.poll(async () => (await next.boundingBox())?.y).toBeLessThan(120);
  });

  await radio(page, 'Mobile wallet').click();
  await button(page, 'Confirm').dblclick({ delay: 30 });
  await expect(page.frameLocator('iframe').getByText('$240')).toBeVisible();
  const [order, ...others] = await service.requests('/payment/purchase');
  expect(order?.body).toMatchObject({ package_id: 13, voucher_code: 'halfyear' });
  expect(others).toEqual([]);
  await page.goBack();
  await expect(total(page)).toHaveText('Total240');
});

test('an answer about a voucher counts only for the plan and the code that it was asked for', async ({ page }) => {
  await openAs(page, BELLA);
  const answer = await holdAnswer(page, /preview-purchase/);
  await apply(page, 'WELCOME');
  await radio(page, /1 month/).click();
  await expect(total(page)).toHaveText('Total$120');
  answer();
  await expect(total(page)).toHaveText('Total110');
  await button(page, 'Remove voucher').click();
  await expect(total(page)).toHaveText('Total$120');
  await expect(field(page)).toHaveValue('');
});

test('with keys alone, a refused code is mended where it stands, and the way on goes from there', async ({ page }) => {
  await openAs(page, BELLA);
  const { keyboard } = page;
  await field(page).focus();
  await keyboard.type('summer');
  await keyboard.press('Enter');
  await expect(page.getByText('This voucher has expired.')).toBeVisible();
  await keyboard.press('Control+a');
  await keyboard.type('tavo20');
  await keyboard.press('Enter');
  await expect(total(page)).toHaveText('Total300');
  await expect(button(page, 'Remove voucher')).toBeFocused();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await expect(page.frameLocator('iframe').getByText('$300')).toBeVisible();
});

test('whatever goes wrong with an order, the learner stays, is told, and buys once', async ({
  page,
  context,
  service,
}) => {
  const confirm = button(page, 'Confirm');
  const path = '/payment/purchase';
  await openAs(page, BELLA);

  await test.step('a refusal, with a success status', async () => {
    await service.fault({ path, body: { error_code: 7, message: 'Not today.' } });
    await confirm.click();
    await expect(page.getByText('Not today.')).toBeVisible();
  });

  await test.step('no network', async () => {
    await context.setOffline(true);
    await confirm.click();
    await expect(page.getByText('Connection is unstable')).toBeVisible();
    await context.setOffline(false);
  });

  await test.step('a lost answer: it is asked for again, and finds the same purchase', async () => {
    await loseAnswer(page, path);
    await confirm.click();
    await page.frameLocator('iframe').getByText('Pay for your lessons').waitFor();
    expect(await elsewhere(page, BELLA, 'GET', '/payment/purchased-packages?status=1')).toHaveLength(1);
  });
});

test('a plan that has led to the prices is chosen there, under its own teachers, and there is a way back', async ({
  page,
}) => {
  await openAs(page, 'chai@tavo.example');
  // It can show before the list has come.
  const plan = { id: 11, tags: [], initial_price: {} };
  await page.goto(`/workbench/Pricing?${JSON.stringify({ package: plan })}`);
  await expect(radio(page, 'Filipinos')).toBeChecked();
  await expect(radio(page, /1 month/)).toBeChecked();
  await page.getByRole('button', { name: /back/i }).click();
  await expect(page.getByRole('heading', { name: 'Choose your plan' })).toHaveCount(0);
});

test('who has gone elsewhere before the order is answered stays there', async ({ page }) => {
  await openAs(page, BELLA);
  const answer = await holdAnswer(page, /payment\/purchase$/);
  const isAnswered = page.waitForResponse(/payment\/purchase$/);
  await button(page, 'Confirm').click();
  await tab(page, 'Teachers').click();
  answer();
  await isAnswered;
  await tab(page, 'Pricing').click();
  await expect(button(page, 'Confirm')).toBeEnabled();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a plan that has led to the prices can be bought though the others could not be had', async ({ page }) => {
  await page.route(/subscription-packages/, (route) => route.abort());
  await openAs(page, 'chai@tavo.example');
  const plan = { id: 12, tags: [], initial_price: { price: 160 } };
  await page.goto(`/workbench/Pricing?${JSON.stringify({ package: plan })}`);
  await button(page, 'Retry').waitFor();
  await expect(total(page)).toHaveText('Total$160');
  await page.unroute(/subscription-packages/);
  await button(page, 'Retry').click();
  await expect(radio(page, /3 months/)).toBeChecked();
  await expect(radio(page, 'Filipinos')).toBeChecked();
});

test('prices that could not be had come when the learner asks again, or returns', async ({ page }) => {
  const sale = /payment\/(subscription-packages|payment-methods)/;
  await page.route(sale, (route) => route.abort());
  await openAs(page, BELLA);
  await button(page, 'Retry').waitFor();
  await tab(page, 'Teachers').click();
  await page.unroute(sale);
  await tab(page, 'Pricing').click();
  await expect(total(page)).toHaveText('Total$320');
});

test('a voucher from "Get started" is applied at once, and one that was removed stays away', async ({
  page,
  service,
}) => {
  const upgrade = button(page, 'Upgrade with Voucher');
  await service.control('trial', { learner: EMMA, voucher: { code: 'TAVO20', value: 20 } });
  await openAs(page, EMMA);
  await upgrade.click();
  await expect(page.getByText('You save $20.')).toBeInViewport();
  await expect(total(page)).toHaveText('Total300');

  await test.step('it comes back neither with the tab nor with a reload', async () => {
    await button(page, 'Remove voucher').click();
    await tab(page, 'Teachers').click();
    await tab(page, 'Pricing').click();
    await expect(total(page)).toHaveText('Total$320');
    await page.reload();
    await tab(page, 'Pricing').click();
    await expect(total(page)).toHaveText('Total$320');
    await expect(field(page)).toHaveValue('');
  });

  await test.step('it takes the place of another code', async () => {
    await apply(page, 'WELCOME');
    await expect(total(page)).toHaveText('Total310');
    await tab(page, 'Get started').click();
    await upgrade.click();
    await expect(total(page)).toHaveText('Total300');
  });
});
