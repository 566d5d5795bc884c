/*
 * Browser tests that drive the purchase history and the page of a single purchase on a touch
 * screen. They open the app as one learner, then change the server's side through `service` or a
 * request made by `elsewhere`, and expect the open page to follow without a reload. Faults and
 * delays are set before the press or visit they are meant to hit, because one set later could miss
 * the request. Steps that return with `goBack` rely on the history left by the clicks before them.
 */
import type { Page } from '@playwright/test';

import { flick } from './drag.ts';
import { elsewhere } from './elsewhere.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

test.use({ hasTouch: true });

const MINH = '0900000004';
const HOA = '0900000006';
const CREDIT_CARD = 1;

/**
 * A string matches any part of the accessible name, whatever its case, so 'Pay' would also find a
 * button called 'Payment'. A pattern without the `i` flag, such as /WAITING FOR PAYMENT/, does
 * heed the case.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const state = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('purchases go back to the first one, and whoever has seen it finds it again as it stands by now', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Course purchase history').click();
  await expect(button(page, /WAITING FOR PAYMENT/)).toBeInViewport();
  const all = await elsewhere<{ id: number; purchased_at: number }[]>(page, MINH, 'GET', '/payment/purchased-packages');
  // The last entry of the list is taken for the oldest. Its `purchased_at` counts seconds while
  // `Intl` wants milliseconds, hence the factor 1000 below.
  const { id, purchased_at } = all.at(-1)!;
  const first = button(page, new Intl.DateTimeFormat('en-GB').format(purchased_at * 1000));
  // How many flicks reach the end depends on the list's length and on how fast it loads, so flick
  // and look are repeated until the button is in view. The 300 ms keep a miss short; the default
  // wait would slow down each round.
  await expect(async () => {
    await flick(page, [200, 700], [200, 200]);
    await expect(first).toBeInViewport({ timeout: 300 });
  }).toPass();
  await first.click();
  await expect(state(page, 'Payment cancelled')).toBeVisible();
  await service.control('purchase', { learner: MINH, id, status: 3 });
  await expect(state(page, 'Successfully paid')).toBeVisible();
  await page.goBack();
  // The row has to carry the new state after going back, and the list must not have jumped to its
  // top.
  await expect(first).toContainText('SUCCESSFUL');
  await expect(first).toBeInViewport();
});

test('only who has bought nothing is told so: a list that could not be had can be asked for again', async ({
  page,
  service,
}) => {
  const path = '/payment/purchased-packages';
  const nothing = page.getByText('You have not purchased any courses yet');
  await openAs(page, HOA);
  // The refusal comes with HTTP status 200, so the page has to look at `error_code` to notice it.
  // If it took the answer for an empty list, there would be no Retry to press.
  await service.fault({ path, status: 200, body: { error_code: 1, message: 'Not now.' } });
  await page.goto('/workbench/PurchaseHistory');
  await button(page, 'Retry').click();
  await expect(nothing).toBeVisible();

  // What was begun elsewhere shows without a pull.
  const order = { package_id: 12, payment_method: CREDIT_CARD, nonce: '1' };
  await elsewhere(page, HOA, 'POST', '/payment/purchase', order);
  await expect(button(page, /WAITING FOR PAYMENT/)).toBeVisible();
  await expect(nothing).toHaveCount(0);
});

test('the profile leads to an order that waits, and after its time nobody is asked for money', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Pay').click();
  await expect(state(page, 'Waiting for payment')).toBeVisible();
  await expect(page.getByText('TV50001').first()).toBeVisible();
  const banks = page.getByRole('radiogroup', { name: 'Choose a bank' });
  await expect(banks).toBeVisible();
  // The order has one second left, so the page must turn to 'cancelled' while it stays open, and
  // the choice of banks has to go with it.
  await service.control('purchase', { learner: MINH, expires_in: 1 });
  await expect(state(page, 'Payment cancelled')).toBeVisible();
  await expect(banks).toHaveCount(0);
  await page.goBack();
  await expect(button(page, 'Pay')).toHaveCount(0);
});

test('"Check out" finds the payment page by itself, once, and the payment shows when it has arrived', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  const order = { package_id: 12, payment_method: CREDIT_CARD, nonce: '1' };
  const { id } = await elsewhere<{ id: number }>(page, MINH, 'POST', '/payment/purchase', order);
  await page.goto('/workbench/PurchaseHistory');
  // Set before the order is opened, so that the answer about this one purchase takes four seconds.
  await service.fault({ path: `/payment/purchased-packages/${id}`, delayMs: 4000 });
  await button(page, /WAITING FOR PAYMENT/)
    .first()
    .click();
  // A double press may open the payment page just once. With two entries in the history, the
  // single `goBack` below would land on the payment again and not on the order.
  await button(page, 'Check out').dblclick();
  const payment = page.frameLocator('iframe');
  await expect(payment.getByRole('heading', { name: 'Pay for your lessons' })).toBeVisible();
  await page.goBack();
  await expect(state(page, 'Waiting for payment')).toBeVisible();

  await button(page, 'Check out').click();
  await payment.getByRole('button', { name: 'Pay, confirmed later' }).click();
  await expect(state(page, 'Waiting for payment')).toBeVisible();
  await expect(state(page, 'Successfully paid')).toBeVisible();
  await expect(button(page, 'Check out')).toHaveCount(0);
});

test('a link to a purchase that can’t be shown says why, and goes on', async ({ page, service }) => {
  const path = '/payment/purchased-packages/50001';
  const open = (id: number) => service.control('link', { learner: MINH, url: `tavo://payment/histories/${id}` });
  await openAs(page, MINH);

  await test.step('somebody else’s', async () => {
    await open(40300);
    await expect(page.getByText('This purchase does not exist.')).toBeVisible();
    await button(page, 'Chat with Tavo').click();
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.goBack();
  });

  await test.step('refused with a success status', async () => {
    await service.fault({ path, status: 200, body: { error_code: 1, message: 'Not now.' } });
    await open(50001);
    await expect(page.getByText('Not now.')).toBeVisible();
    await button(page, 'Retry').click();
    await expect(state(page, 'Waiting for payment')).toBeVisible();
  });
});

test('what a lost connection has kept back comes with the next one', async ({ page, service }) => {
  await openAs(page, MINH);
  const network = await networkOf(page);
  await page.goto('/workbench/PurchaseHistory');
  const order = button(page, /WAITING FOR PAYMENT/);
  await expect(order).toBeVisible();
  // The list is loaded before the cut, so the order opens from what the page already has. The new
  // status is set while the page is cut off, and must show after `restore` without a press.
  await network.cut();
  await order.click();
  await expect(state(page, 'Waiting for payment')).toBeVisible();
  await service.control('purchase', { learner: MINH, status: 3 });
  await network.restore();
  await expect(state(page, 'Successfully paid')).toBeVisible();
});
