import type { Page } from '@playwright/test';

import { makeNewcomer } from './makeNewcomer.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const HOA = '0900000006';
const EMMA = 'emma@tavo.example';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Up to the payment, in the tab of somebody who has no lesson yet. */
async function chooseLesson(page: Page): Promise<void> {
  await openAs(page, EMMA);
  for (const step of ['Choose Topic', 'Choose Teacher']) {
    await page.getByRole('heading', { name: step }).waitFor();
    await page
      .getByRole('button', { name: /^Book trial session: / })
      .first()
      .click();
  }
  await page.getByRole('radio').first().click();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('heading', { name: 'Confirm & Pay' })).toBeVisible();
}

test('a first lesson is ordered once, and paid for', async ({ page, service }) => {
  const orders = async () => (await service.requests('/purchase-plan')).length;
  await service.fault({ path: '/payment/payment-methods', body: { error_code: 7, message: 'Not now.' } });
  await chooseLesson(page);
  await button(page, 'Retry').click();

  await service.fault({ path: '*/purchase-plan', status: 200, body: { error_code: 7, message: 'No such card.' } });
  await button(page, 'Credit card').click();
  await expect(page.getByText('No such card.')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();

  await service.fault({ path: '*/purchase-plan', delayMs: 500 });
  await button(page, 'Credit card').dblclick({ delay: 60 });
  await expect(page.getByRole('tablist')).toHaveCount(0);
  await expect(page.getByText('No such card.')).toHaveCount(0);
  expect(await orders()).toBe(2);

  await page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click();
  await button(page, 'Back to main screen').click();
  await expect(page.getByRole('main')).toContainText('Your trial class');
});

test('a lesson can be chosen and read in a window that is narrowed to a phone’s', async ({ page }) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await chooseLesson(page);
  await page.setViewportSize({ width: 390, height: 844 });
  const time = page.getByText(/^\d\d:\d\d - \d\d:\d\d/);
  await expect.poll(async () => (await time.boundingBox())?.height).toBeLessThan(30);
  await button(page, 'Go back').click();
  const book = page.getByRole('button', { name: /^Book trial session: / }).first();
  await book.click();
  await expect(page.getByRole('heading', { name: 'Choose Teacher' })).toBeVisible();
  await expect(book).toBeInViewport({ ratio: 1 });
});

test('an order whose answer is lost waits to be paid, and the learner reads what happened', async ({
  page,
  service,
}) => {
  await chooseLesson(page);
  // A browser sends again by itself what it gets no answer to.
  await service.fault({ path: '*/purchase-plan', lost: true, times: 99 });
  await button(page, 'Mobile wallet').click();
  await expect(button(page, 'Pay for your trial session!')).toBeVisible();
  await expect(page.getByRole('main')).toContainText('Your trial class');
  await expect(page.getByRole('alert')).toContainText('Connection is unstable');
});

test('a newcomer from Vietnam waits for the call, then starts, and has other tabs after the lesson', async ({
  page,
  service,
}) => {
  const learner = await makeNewcomer(page, 'home');
  const body = { hash_tag_id: 1, topic_id: 11, moderator_id: 501 };
  await service.control('as', { learner, path: '/v1.2/topic-registrations/hash-tag/register-temp', body });
  await service.control('trial', { learner, status: 1 });

  await openAs(page, learner);
  await expect(page.getByText('Tavo will contact you')).toBeVisible();
  await button(page, 'Chat with Tavo').click();
  await expect(page.getByRole('dialog')).toContainText('This is the Tavo team');
  await button(page, 'Close').click();

  await service.control('trial', { learner, status: 5 });
  await button(page, 'Start now').click();
  await page.getByRole('tooltip').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Start Now').first().click();
  await expect(page.getByRole('button', { name: 'Turn off microphone' })).toBeEnabled();
  await service.control('teacher', { do: 'close' });
  await expect(page.getByRole('tab', { name: 'Get started', includeHidden: true })).toHaveCount(0);
});

test('when it is time, "Join class" leads into the booked lesson, once', async ({ page, service }) => {
  await openAs(page, HOA);
  await expect(page.getByText('Hours')).toBeVisible();
  await expect(button(page, 'Join class')).toHaveCount(0);
  await service.control('booking', { learner: HOA, starts_in: 60 });
  await button(page, 'Join class').dblclick();
  await expect(page.getByRole('button', { name: 'Turn off microphone' })).toBeEnabled();
  expect(await service.requests('/rooms/accept')).toHaveLength(1);
});
