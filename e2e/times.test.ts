import type { Page } from '@playwright/test';

import { loseAnswer } from './loseAnswer.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';

const BOOK = '/v1.2/topic-registrations/register';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The first teacher's free times of tomorrow are open: today may be nearly over. Returns whose, and the earliest. */
async function openTimes(page: Page) {
  await openAs(page, MINH);
  await page.context().grantPermissions(['notifications']);
  // The hint at the first teacher has been read.
  await page.evaluate(() => localStorage.setItem('tavo:IS_SHOWED_TOLLTIP_BY_USER_ID', '"1004"'));
  await page.goto('/workbench/SelectMod?{"topicId":41}');
  const answer = page.waitForResponse(/booking-times\?.*moderator_id=/);
  await button(page, 'Book now').first().click();
  const reply = await answer;
  const { data } = (await reply.json()) as { data: number[] };
  await page.getByRole('tab', { name: 'Tomorrow' }).click();
  await expect(page.getByRole('radio').first()).toBeVisible();
  const midnight = new Date().setHours(24, 0, 0, 0);
  return {
    moderator_id: Number(new URL(reply.url()).searchParams.get('moderator_id')),
    start_time: Math.min(...data.filter((time) => time >= midnight)),
  };
}

test('however often "Confirm" is pressed, one lesson is booked; it can be cancelled', async ({ page, service }) => {
  await openTimes(page);
  const time = page.getByRole('radio').nth(1);
  const hours = await time.innerText();
  await time.click();
  await service.fault({ path: BOOK, delayMs: 300 });
  const { x, y, width, height } = (await button(page, 'Confirm').boundingBox())!;
  await button(page, 'Confirm').dblclick();
  await expect(page.getByText('Your lesson is booked.')).toBeVisible();
  await page.mouse.click(x + width / 2, y + height / 2);

  await page.getByRole('tab', { name: 'Topics' }).click();
  await expect(page.getByRole('heading', { name: 'You have booked' })).toBeVisible();
  await expect(page.getByText(hours)).toHaveCount(1);
  expect(await service.requests('/topic-registrations/register')).toHaveLength(1);

  await button(page, 'Cancel').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('dialog')).toContainText('You have 3 free cancellations left');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('The session is back in your account.')).toBeVisible();
  await expect(page.getByText(hours)).toHaveCount(0);
});

test('a time just taken stays chosen; another one is booked, and joined', async ({ page, service }) => {
  const { moderator_id, start_time } = await openTimes(page);
  await service.control('as', { learner: LINH, path: BOOK, body: { moderator_id, start_time, topic_id: 42 } });
  const [first, next] = [page.getByRole('radio').first(), page.getByRole('radio').nth(1)];
  await first.click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('The teacher is not free at this time.')).toBeVisible();
  await expect(first).toBeChecked();
  await next.click();
  await button(page, 'Confirm').click();

  await page.getByRole('tab', { name: 'Topics' }).click();
  await expect(page.getByRole('heading', { name: 'You have booked' })).toBeVisible();
  await expect(button(page, 'Join')).toHaveCount(0);
  await service.control('booking', { learner: MINH, starts_in: 60 });
  await button(page, 'Join').click();
  await expect(button(page, 'Leave room')).toBeVisible();
});

test('a booking whose answer got lost is known to be booked, and no other one is paid for unawares', async ({
  page,
  service,
}) => {
  await openTimes(page);
  const confirm = button(page, 'Confirm');
  const isBooked = (hours: string) => page.getByText(`${hours}, Tomorrow`).first();
  const time = (place: number) => page.getByRole('radio').nth(place);
  const [first, next, last] = [time(0), time(1), time(2)];
  const hours = await first.innerText();
  const bookings = () => service.requests('/topic-registrations/register');

  await test.step('as long as nobody can tell it counts as failed, and is looked for before the next one', async () => {
    await loseAnswer(page, BOOK);
    await page.route('**/v1.2/topic-registrations', (route) => route.fulfill({ status: 502 }));
    await first.click();
    await confirm.click();
    await expect(page.getByText('Connection is unstable, please try again later.')).toBeVisible();
    await page.unroute('**/v1.2/topic-registrations');
    await next.click();
    await confirm.click();
    const news = page.getByRole('dialog', { name: 'You have booked' });
    await expect(news).toContainText(`${hours}, Tomorrow`);
    expect(await bookings()).toHaveLength(1);
    await news.getByRole('button', { name: 'OK' }).click();
  });

  await test.step('the browser sends it again by itself, and the second one is refused', async () => {
    await last.click();
    await service.fault({ path: BOOK, lost: true });
    const lastHours = await last.innerText();
    await confirm.click();
    await expect(isBooked(lastHours)).toBeVisible();
    expect((await bookings()).map(({ status }) => status)).toEqual([200, 200, 400]);
  });
});

test('the way back to the tabs after a booking closes no page that has come since', async ({ page, service }) => {
  await openTimes(page);
  await page.getByRole('radio').first().click();
  const booked = page.waitForResponse((reply) => reply.url().endsWith(BOOK));
  await button(page, 'Confirm').click();
  await booked;
  await service.control('link', { learner: MINH, url: 'tavo://payment/histories' });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.waitForTimeout(2500);
  expect(await page.title()).toContain('Course purchase history');
});

test('the question about notifications waits for the confetti, and gives way to a lesson', async ({
  page,
  service,
}) => {
  await openTimes(page);
  await page.context().clearPermissions();
  const question = page.getByText('Turn on notifications', { exact: true });
  await page.getByRole('radio').first().click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your lesson is booked.')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(question).toHaveCount(0);
  await expect(question).toBeVisible();

  await service.control('teacher', { do: 'offer', learner: MINH });
  await button(page, 'Accept').click();
  await expect(button(page, 'Leave room')).toBeVisible();
  await expect(question).toHaveCount(0);
});
