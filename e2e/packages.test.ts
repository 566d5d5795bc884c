/*
 * Follows a learner from the list of packages to the door of the checkout: choosing teachers, pace
 * and sessions, trying coupons, arriving by a link. What the page passes on is read from the
 * recorded preview requests, and leaving the list shows as the Continue button disappearing. Some
 * tests bend the answers on their way to the page, others have the service delay or refuse them,
 * to see that the choice holds and that nobody is moved on against their will.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

/**
 * Names match by part here, unlike with `exact`, so "40 sessions" finds the option even if its
 * name goes on with a price.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const plan = (page: Page, name: string) => page.getByRole('radio', { name });
const coupon = (page: Page) => page.getByPlaceholder('Enter coupon');
const goOn = (page: Page) => button(page, 'Continue');

/** What the checkout was opened with. */
const ordered = async (service: Service) =>
  (await service.requests('/payment/preview-purchase')).map(({ query }) => query);

async function openPackages(page: Page): Promise<void> {
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Purchase a course').click();
  // The 40 sessions are chosen from the start. Waiting for that also makes sure the packages have
  // arrived.
  await expect(plan(page, '40 sessions')).toBeChecked();
}

test('a package is found by teachers and by pace, and a coupon counts for the one that is chosen', async ({
  page,
  service,
}) => {
  await openPackages(page);
  await expect(plan(page, '40 sessions')).toContainText('4.000.000 ₫');
  await page.getByRole('tab', { name: 'Intensive' }).click();
  await expect(plan(page, '90 sessions')).toBeChecked();
  await plan(page, 'Native').click();
  await expect(plan(page, '40 sessions')).toContainText('8.000.000 ₫');
  // With native teachers there is no intensive pace, so its tab goes, although it was the one
  // selected before.
  await expect(page.getByRole('tab', { name: 'Intensive' })).toHaveCount(0);
  await plan(page, 'Philipines').click();
  await page.getByRole('tab', { name: 'Regular' }).click();

  await plan(page, '90 sessions').click();
  await coupon(page).fill('halfyear');
  // The coupon is checked after typing alone; no Apply is pressed.
  await expect(page.getByText('You save 2.025.000 ₫.')).toBeVisible();
  await plan(page, '12 sessions').click();
  // The code stays in the field but does not count for 12 sessions. Going back to 90 makes it good
  // again without typing it anew.
  await expect(coupon(page)).toHaveAttribute('aria-invalid', 'true');
  await plan(page, '90 sessions').click();
  await expect(page.getByText('You save 2.025.000 ₫.')).toBeVisible();
  await goOn(page).dblclick();
  await expect(goOn(page)).toHaveCount(0);
  // Comparing the whole list also proves that the double click opened the checkout once.
  expect(await ordered(service)).toEqual([{ package_id: '13', voucher_code: 'halfyear' }]);

  await page.goBack();
  await expect(plan(page, '90 sessions')).toBeChecked();
  await expect(coupon(page)).toHaveValue('halfyear');
});

test('whoever goes on right after typing keeps the discount; a refused code is left out', async ({ page, service }) => {
  await openPackages(page);
  await coupon(page).fill('TAVO20');
  // There is deliberately no wait for the discount to appear: the code must go along even if it
  // has not been checked yet.
  await goOn(page).click();
  await expect(goOn(page)).toHaveCount(0);
  await page.goBack();
  await coupon(page).fill('SUMMER');
  await button(page, 'Apply').click();
  await expect(coupon(page)).toHaveAttribute('aria-invalid', 'true');
  await goOn(page).click();
  await expect(goOn(page)).toHaveCount(0);
  // The first order carries its code. The second has no `voucher_code` at all, since the refused
  // one is dropped and the learner may still go on.
  expect(await ordered(service)).toEqual([{ package_id: '12', voucher_code: 'TAVO20' }, { package_id: '12' }]);
});

test('without sessions, the voucher on Topics opens its package with its code', async ({ page, service }) => {
  // Has to come before `openAs`, which fetches the learner from the service and stores the result
  // in the browser.
  await service.control('learner', { learner: MINH, sessions_left: 0 });
  await openAs(page, MINH);
  await button(page, 'Choose').click();
  await expect(plan(page, '40 sessions')).toBeChecked();
  await expect(coupon(page)).toHaveValue('TAVO20');
  // A fifth of the 4.000.000 ₫ that the 40 sessions cost.
  await expect(page.getByText('You save 800.000 ₫.')).toBeVisible();
});

// Each row is a query, the package it should select and the code it should fill in. A package
// alone leaves the coupon empty, and a code alone leads to the 40 sessions.
for (const [query, sessions, code] of [
  ['?voucher_code=HALFYEAR&package_id=13', '90 sessions', 'HALFYEAR'],
  ['?package_id=11', '12 sessions', ''],
  ['?voucher_code=TAVO20', '40 sessions', 'TAVO20'],
] as const) {
  test(`a link with "${query}" opens the packages`, async ({ page, service }) => {
    await openAs(page, MINH);
    // The link arrives while the app is already open.
    await service.control('link', { learner: MINH, url: `tavo://payment/checkout${query}` });
    await expect(plan(page, sessions)).toBeChecked();
    await expect(coupon(page)).toHaveValue(code);
  });
}

test('what was chosen holds when the packages are fetched anew, at their new prices', async ({ page, service }) => {
  await openPackages(page);
  // The first visit has loaded the packages. On the second the old ones can be shown while the new
  // answer is held back for a second.
  await page.goBack();
  await service.fault({ path: '/payment/subscription-packages', delayMs: 1000 });
  await page.route(/subscription-packages/, async (route) => {
    const reply = await route.fetch();
    // The prices change on their way to the page, so the service itself needs no second price
    // list.
    await route.fulfill({ body: (await reply.text()).replaceAll('1500000', '1400000') });
  });
  await button(page, 'Purchase a course').click();
  await plan(page, '12 sessions').click();
  // The old price must be seen first; it proves that the choice was made before the new prices
  // came in.
  await expect(plan(page, '12 sessions')).toContainText('1.500.000 ₫');
  await expect(plan(page, '12 sessions')).toContainText('1.400.000 ₫');
  await expect(plan(page, '12 sessions')).toBeChecked();
});

test('a refusal with a success status leads nowhere, and says why', async ({ page, service }) => {
  await openPackages(page);
  const body = { error_code: 1, message: 'Not now, please.' };
  await service.fault({ path: '/payment/validate-voucher', body });
  await coupon(page).fill('TAVO20');
  await expect(page.getByText('Not now, please.')).toBeVisible();
  // Keeps the error code and replaces only the message, so the two refusals can be told apart on
  // the screen.
  await service.fault({ path: '/payment/preview-purchase', body: { ...body, message: 'Sold out.' } });
  await goOn(page).click();
  await expect(page.getByText('Sold out.')).toBeVisible();
  await expect(goOn(page)).toBeEnabled();
});

test('amounts that the service leaves out are no 0: nothing is ordered blindly, and what waits can still be paid', async ({
  page,
  service,
}) => {
  const leaveOut = (path: RegExp) =>
    page.route(path, async (route) => {
      const reply = await route.fetch();
      // Keeps the name and replaces the number: `"amount":4000000` becomes `"amount":null`.
      await route.fulfill({ body: (await reply.text()).replaceAll(/"(amount|total_price)":\d+/g, '"$1":null') });
    });
  const total = page.getByText('Total money');
  await openPackages(page);
  await leaveOut(/preview-purchase/);
  await goOn(page).click();
  await plan(page, 'Bank transfer').click();
  await expect(total).toHaveCount(0);
  await button(page, 'Check out').click();
  await expect(page.getByRole('alert')).toBeVisible();
  // With no known total, checking out gives an alert and sends no purchase.
  expect(await service.requests('/payment/purchase')).toEqual([]);

  await leaveOut(/purchased-packages/);
  await page.goto('/workbench/PurchaseHistory');
  await button(page, /WAITING FOR PAYMENT/).click();
  // The bank details remain usable for a payment that is waiting; just the row for the missing
  // amount is left out.
  await expect(button(page, /^Copy: Bank account number/)).toBeVisible();
  await expect(button(page, /^Copy: Amount/)).toHaveCount(0);
  await expect(total).toHaveCount(0);
});

test('whoever chooses anew or leaves before the answer stays there', async ({ page, service }) => {
  await openPackages(page);
  // Two delayed answers, one for each use of `goOnBut` below.
  await service.fault({ path: '/payment/preview-purchase', delayMs: 1000, times: 2 });
  const goOnBut = async (change: () => Promise<unknown>) => {
    // Listening starts before the click, so that the answer cannot slip by unnoticed.
    const answered = page.waitForResponse(/preview-purchase/);
    await goOn(page).click();
    await change();
    await answered;
    // Gives the page time to act on the answer. Without it, a wrong move to the checkout could
    // come after the checks.
    await page.waitForTimeout(300);
  };
  await goOnBut(() => plan(page, '12 sessions').click());
  // The checkout was asked for with the earlier choice, so its answer must not open it for the new
  // one.
  await expect(goOn(page)).toBeEnabled();
  await goOnBut(() => page.goBack());
  await expect(button(page, 'Purchase a course')).toBeVisible();
});

test('without a connection the packages come later', async ({ page }) => {
  // Blocked before the app opens, so that no earlier answer can fill the list.
  await page.route(/subscription-packages/, (route) => route.abort());
  await openAs(page, MINH);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Purchase a course').click();
  await expect(goOn(page)).toBeDisabled();
  await button(page, 'Retry').waitFor();
  // The way has to be free again before Retry is pressed, or that attempt would fail as well.
  await page.unroute(/subscription-packages/);
  await button(page, 'Retry').click();
  await expect(plan(page, '40 sessions')).toBeChecked();
  // Keys and a screen reader go on in the page, not in front of it.
  await expect(page.getByRole('main')).toBeFocused();
  await expect(goOn(page)).toBeEnabled();
});
