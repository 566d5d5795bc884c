import type { Locator, Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const LESSONS = '/room-history/user-histories';
const BOOKINGS = '/topic-registrations/booking-histories';

const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true });
const row = (page: Page, title: string) => page.getByRole('group', { name: title, exact: true });

async function openHistory(page: Page, route = 'History'): Promise<void> {
  await openAs(page, MINH);
  await page.goto(`/workbench/${route}`);
  await expect(button(page, 'Listen').first()).toBeVisible();
}

for (const route of ['History', 'ChildListRoomHistoryScreen']) {
  test(`whoever has heard an old lesson is back at its row, which is up to date: ${route}`, async ({
    page,
    service,
  }) => {
    // The rows go on also where the browser is never idle.
    await page.addInitScript(() => {
      window.requestIdleCallback = () => 1;
    });
    await openHistory(page, route);
    const oldest = row(page, 'My morning routine');
    await button(page, 'Listen').first().hover();
    await expect(async () => {
      await page.mouse.wheel(0, 1500);
      await expect(oldest).toBeInViewport({ ratio: 1, timeout: 300 });
    }).toPass();

    /** The list is asked for anew, and answered so. */
    const listen = async (body: object) => {
      await service.fault({ path: LESSONS, status: 200, body });
      await button(oldest, 'Listen').click();
      await expect(page.getByRole('heading', { name: 'My morning routine' })).toBeVisible();
      const again = page.waitForResponse((reply) => new URL(reply.url()).pathname.endsWith(LESSONS));
      await button(page, 'Close').click();
      await again;
    };
    await listen({ error_code: 1 });
    await expect(oldest).toBeInViewport({ ratio: 1 });

    const news = { id: 1, topic_title: 'The newest lesson' };
    await listen({ error_code: 0, data: [news], meta: { next: 'after=100474&limit=20' } });
    await expect(row(page, 'What do you do?')).toHaveCount(0);
    await expect(oldest).toBeInViewport({ ratio: 1 });
    await expect(row(page, 'The newest lesson')).toBeAttached();
  });
}

test('the result of a quiz says why it is missing, then shows every answer; the quiz can be taken again', async ({
  page,
  service,
}) => {
  await openHistory(page);
  const lesson = row(page, 'Asking for directions');
  await expect(lesson).toContainText('-2 sessions');
  await expect(lesson).toContainText('Homework: 3/5');
  await service.fault({ path: '/quiz/quiz-100490', status: 200, body: { error_code: 1, message: 'Not today.' } });
  await button(lesson, 'View').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('Not today.');
  await button(sheet, 'Retry').click();
  await expect(sheet).toContainText('Câu 1: Which word means "the bags that you travel with"?');
  await expect(sheet).toContainText(/Answer: \w+ Incorrect/);
  // He had no time for this one.
  await expect(sheet).toContainText('Answer: – Incorrect');
  await button(sheet, 'Close').click();

  await button(lesson, 'Quiz').click();
  await button(page, 'Review now').click();
  await expect(page.getByRole('heading', { name: 'Quiz' })).toBeVisible();
  const [asked] = await service.requests('/v1.2/quiz');
  expect(asked?.body).toEqual({ room_id: 'room-100490', quiz_id: 32 });
});

test('hearts know whom the learner likes, and a teacher has the same one in every row', async ({ page }) => {
  await openHistory(page);
  const heartOf = (title: string) => row(page, title).getByRole('switch', { name: 'Favorite' });
  await expect(heartOf('Living with other people')).toBeChecked();
  await heartOf('Living with other people').click();
  await expect(heartOf('Asking for directions')).not.toBeChecked();

  // Its animation can't be fetched then. The heart itself still shows.
  await page.context().setOffline(true);
  await heartOf('Living with other people').click();
  await expect(page.getByText('Connection is unstable')).toBeVisible();
  await expect(heartOf('Living with other people').locator('[style*="rFavorite."]')).toBeVisible();
});

test('whoever is signed out while a recording is asked for hears of that, and of no missing room', async ({
  page,
  service,
}) => {
  await openHistory(page);
  await service.control('session', { learner: MINH, do: 'revoke' });
  await button(page, 'Listen').first().click();
  const welcome = page.getByRole('button', { name: 'Already a member? Log in' });
  await expect(welcome).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Your session has ended. Please log in again.');
});

test('bookings say how they ended, and what they have cost', async ({ page, service }) => {
  const startAt = new Date(2027, 2, 5, 9).getTime() / 1000;
  const bookings = [
    [1, -1, 'Waiting to join1 session'],
    [2, 0, 'Booking canceled'],
    [3, 1, 'Not joined'],
    [4, -2, 'No teacher'],
    [5, 2, 'Studied'],
    [undefined, undefined, 'Studied'],
  ] as const;
  const data = bookings.map(([history_status, ticket_count], id) => ({
    id,
    title: `Topic ${id}`,
    start_at: startAt,
    end_at: startAt + 25 * 60,
    history_status,
    ticket_count,
  }));
  await service.fault({ path: BOOKINGS, status: 200, body: { error_code: 0, data } });
  await openHistory(page);
  expect(await service.requests(BOOKINGS)).toHaveLength(0);
  await page.getByRole('tab', { name: 'Booking history' }).click();
  for (const [id, [, , outcome]] of bookings.entries()) {
    await expect(row(page, `Topic ${id}`)).toHaveText(`Topic ${id}09:00 - 09:25 05/03/2027${outcome}`);
  }
});
