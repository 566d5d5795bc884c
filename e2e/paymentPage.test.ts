/*
 * Follows a purchase from waiting to paid, through a payment page that stands in an iframe.
 * openFirstLesson comes to it from the home page as a new learner, openCourse by the address of an
 * order made elsewhere. From there button presses what belongs to the app, choose what belongs to
 * the iframe, and status finds the heading that tells how the purchase stands. Some tests then
 * count the steps back, since pages inside an iframe can add to the browser's history.
 */
import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';
import { orderFirstLesson } from './orderFirstLesson.ts';
import { expect, test } from './test.ts';

const BELLA = 'bella@tavo.example';
const NEW = 'new@tavo.example';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const status = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/** Presses a button of the payment page. */
const choose = (page: Page, name: string) => page.frameLocator('iframe').getByText(name, { exact: true }).click();

async function openFirstLesson(page: Page): Promise<void> {
  await orderFirstLesson(page, NEW);
  await openAs(page, NEW);
  await button(page, 'Pay for your trial session!').click();
}

/** The result of a course that waits to be paid for. */
async function openCourse(page: Page): Promise<void> {
  const order = { nonce: '1', package_id: 12, payment_method: 10 };
  const { id } = await elsewhere<{ id: number }>(page, BELLA, 'POST', '/payment/purchase', order);
  await openAs(page, BELLA);
  // The query is plain JSON with the id as a bare number: an id of 5 gives
  // ?{"id":5,"event":false}.
  await page.goto(`/workbench/PricingResult?{"id":${id},"event":false}`);
}

test('a first lesson is paid for at the third try, and the first press of the back button leads home', async ({
  page,
}) => {
  await openFirstLesson(page);
  await button(page, 'Pay').click();
  await choose(page, 'Leave without paying');
  await expect(status(page, 'Waiting for payment')).toBeVisible();

  // 'Try again' goes back to the choice inside the iframe, so this one press of Pay serves both
  // the refusal and the payment.
  await button(page, 'Pay').click();
  await choose(page, 'Refuse the card');
  await choose(page, 'Try again');
  await choose(page, 'Pay now');
  await expect(status(page, /^Congratulations!/)).toBeVisible();
  await expect(page.getByText('Trial Package')).toBeVisible();
  await expect(button(page, 'Pay')).toHaveCount(0);

  // One step must pass over whatever the iframe has added to the history.
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByRole('main')).toContainText('Your trial class');
});

test('the arrow leads away from a refused payment, and a reload there costs no press of the back button', async ({
  page,
}) => {
  await openFirstLesson(page);
  // Each press is held for 60 ms, so the second comes well after the first. It may open no further
  // page: a single 'Go back' below has to reach the result.
  await button(page, 'Pay').dblclick({ delay: 60 });
  await choose(page, 'Refuse the card');
  await expect(page.getByRole('heading', { name: 'Payment', exact: true })).toBeVisible();
  await choose(page, 'Try again');
  await button(page, 'Go back').click();
  await expect(status(page, 'Waiting for payment')).toBeVisible();

  await button(page, 'Pay').click();
  await choose(page, 'Refuse the card');
  await choose(page, 'Try again');
  // The reload waits until the iframe has moved on, so that its steps are in the history by then.
  await page.frameLocator('iframe').getByText('Refuse the card').waitFor();
  await page.reload();
  await button(page, 'Pay for your trial session!').click();
  await expect(status(page, 'Waiting for payment')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
  // Nothing of the payment may be left behind home, so one more step reaches the blank page that
  // the tab began with.
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('who buys a course soon has the tabs of one, also without news and with the result closed', async ({ page }) => {
  // The handler does nothing and connects to no server, so no news of the payment can come by this
  // socket.
  await page.routeWebSocket(/mqtt/, () => undefined);
  await openCourse(page);
  await button(page, 'Pay').click();
  await choose(page, 'Pay now');
  await button(page, 'Back to main screen').click();
  // Seen first, because a count of 0 would also pass before the tabs are there.
  await expect(page.getByRole('tab', { name: 'Pricing' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Pricing' })).toHaveCount(0, { timeout: 8000 });
});

test('a payment that is confirmed later succeeds by itself, and closes no page that has come over it', async ({
  page,
  service,
}) => {
  await openCourse(page);
  await button(page, 'Pay').click();
  const pay = page.frameLocator('iframe').getByText('Pay, confirmed later');
  await pay.waitFor();
  await service.control('link', { learner: BELLA, url: 'tavo://payment/histories' });
  const over = page.getByRole('main', { name: 'Course purchase history' });
  await expect(over).toBeVisible();
  // Another page lies over this button, so a real click would not get through. The event goes to
  // the element itself.
  await pay.dispatchEvent('click');
  await expect(page.frameLocator('iframe').getByText('Almost there')).toBeAttached();
  await expect(over).toBeVisible();

  await button(page, 'Go back').click();
  // Nothing is pressed between the two headings, so the second has to come by itself.
  await expect(status(page, 'Waiting for payment')).toBeVisible();
  await expect(status(page, /^Congratulations!/)).toBeVisible();
});

test('a call takes the payment page away, and after the lesson and its popups the purchase shows', async ({
  page,
  service,
}) => {
  await openCourse(page);
  await button(page, 'Pay').click();
  await page.frameLocator('iframe').getByText('Pay now').waitFor();
  await service.control('teacher', { do: 'offer', learner: BELLA });
  await button(page, 'Accept').click();
  await expect(page.getByRole('timer')).toHaveText(/^24:/);
  await service.control('purchase', { learner: BELLA, status: 3 });
  await service.control('teacher', { do: 'close', minutes: 25 });
  await page.getByRole('dialog', { name: 'The class has ended.' }).getByRole('button', { name: 'Close' }).click();
  await button(page, 'Ok').click();
  // Awaited first, so that the count of 0 is taken while this popup stands. The purchase was
  // reported during the lesson and has to wait until Skip.
  await expect(button(page, 'Review now')).toBeVisible();
  await expect(status(page, /^Congratulations!/)).toHaveCount(0);
  await button(page, 'Skip').click();
  await expect(status(page, /^Congratulations!/)).toBeVisible();
  await button(page, 'Back to main screen').click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a purchase that can’t be had can be tried again, and a payment page without a network comes with it', async ({
  page,
  service,
}) => {
  const refusal = { error_code: 7, message: 'Not now.' };
  await service.fault({ path: '*/purchased-packages/*', status: 200, body: refusal });
  await openCourse(page);
  await expect(page.getByText('Not now.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(status(page, 'Waiting for payment')).toBeVisible();

  await button(page, 'Pay').click();
  await page.frameLocator('iframe').getByText('Refuse the card').waitFor();
  await page.context().setOffline(true);
  await choose(page, 'Pay now');
  // Shows that the press has failed before the network returns. Nobody presses this Retry: the
  // payment page has to come again by itself.
  await button(page, 'Retry').waitFor();
  await page.context().setOffline(false);
  await choose(page, 'Pay now');
  await expect(status(page, /^Congratulations!/)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});
