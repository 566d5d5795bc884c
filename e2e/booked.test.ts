/*
 * Books lessons for a learner through the service's paths, then cancels or joins them in the page.
 * A press on a card's "Cancel" opens a first dialog: a warning if the lessons after it would go,
 * too, or else a plain one. Either leads to a question that tells how many free cancellations are
 * left, and its "Cancel" sends the request. Faults and changes made outside the page are set up
 * between these steps, so their order matters.
 */
import type { Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { loseAnswer } from './loseAnswer.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const CANCEL = '/v1.2/topic-registrations/cancel';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The innermost box with both of them: a lesson's card. The course around it may have such a button at another place. */
const cardButton = (page: Page, lesson: string, name: string) =>
  page
    .locator('div')
    .filter({ hasText: lesson, hasNotText: 'Getting going', has: button(page, name) })
    .last()
    .getByRole('button', { name });

/**
 * A body makes it a POST, none a GET. The type of the answer is the caller's word; nothing checks
 * it.
 */
const asLinh = <Answer>(page: Page, path: string, body?: object) =>
  elsewhere<Answer>(page, LINH, body ? 'POST' : 'GET', path, body);

/** Linh has booked the topics that come next in her course, for tomorrow, and looks at them there. */
async function openBooked(page: Page, topics: readonly number[]) {
  const times = await asLinh<number[]>(page, '/topic-registrations/booking-times?moderator_id=501');
  // Hour 24 rolls over to the next midnight: at 15:00 on 5 March this is 6 March, 00:00. The
  // filter has no upper end, so later days stay in the list behind tomorrow's.
  const ofTomorrow = times.filter((time) => time >= new Date().setHours(24, 0, 0, 0));
  // The place of a topic picks its time: with [32, 42], topic 32 gets the first time of tomorrow
  // and 42 the second, so lesson 3 comes before lesson 4.
  for (const [place, topic_id] of topics.entries()) {
    const booking = { topic_id, roadmap_id: 2, moderator_id: 501, start_time: ofTomorrow[place] };
    await asLinh(page, '/topic-registrations/register', booking);
  }
  await openAs(page, LINH);
  await page.getByText('Everyday English').first().click();
  // Also proves that the bookings went through and that the times were tomorrow's.
  await expect(page.getByText(/, Tomorrow/)).toHaveCount(topics.length);
}

test('cancelling one of several lessons in a row warns first, and ends the later ones, too', async ({
  page,
  service,
}) => {
  await openBooked(page, [32, 42]);
  const dialog = page.getByRole('dialog');
  // Told apart by its text, as "Cancel" means opposite things: here it backs out, in the question
  // that follows it cancels the lesson.
  const warning = dialog.filter({ hasText: 'All upcoming sessions will also be canceled.' });
  const options = cardButton(page, 'Lesson 3', 'Cancel');
  await options.click();
  await warning.getByRole('button', { name: 'Cancel' }).click();
  await expect(dialog).toHaveCount(0);
  await options.click();
  // The second press comes when the question may already stand there; it must neither answer nor
  // close it.
  await warning.getByRole('button', { name: 'Continue' }).dblclick({ delay: 120 });

  await expect(dialog).toContainText('You have 3 free cancellations left');
  // Refuses one request. The dialog has to stay open, so that the same button can try again.
  await service.fault({ path: CANCEL, status: 400, body: { error_code: 1, message: 'Not just now.' }, times: 1 });
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Not just now.')).toBeVisible();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText(/, and with it 1 later lesson/)).toBeVisible();
  await expect(dialog).toHaveCount(0);
  // Both lessons have gone, although only the first was cancelled by hand.
  await expect(page.getByText(/, Tomorrow/)).toHaveCount(0);
  // The button has gone, and keys go on from its lesson.
  await page.keyboard.press('Tab');
  await expect(button(page, 'Asking for directions')).toBeFocused();
});

test('the list of booked lessons warns, too: in a course, and where the course has first to be asked for', async ({
  page,
  service,
}) => {
  await openBooked(page, [32, 42]);
  const dialog = page.getByRole('dialog');
  const warning = dialog.filter({ hasText: 'All upcoming sessions will also be canceled.' });
  // Two elements up from the heading is the box that holds the list, which keeps the buttons on
  // the cards out.
  const first = page.getByText('You have booked').locator('../..').getByRole('button', { name: 'Cancel' }).first();
  await first.click();
  await warning.getByRole('button', { name: 'Cancel' }).click();
  await expect(dialog).toHaveCount(0);

  // The course is loaded here once, and that answer has to be in before the faults are set, or it
  // would meet them instead. Listening starts along with the visit, so a quick answer isn't
  // missed.
  await Promise.all([page.waitForResponse(/\/roadmap\/2$/), page.goto('/')]);
  // It can't be had at first.
  await service.fault({ path: '/roadmap/2', status: 503, body: {} });
  await service.fault({ path: '/roadmap/2', delayMs: 800 });
  await Promise.all([page.waitForResponse((reply) => reply.status() === 503), first.click()]);
  // While the course is unknown the first dialog can't warn. Its "Cancel" leads to the warning,
  // "Continue" to the question, and the last "Cancel" sends.
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await warning.getByRole('button', { name: 'Continue' }).click();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText(/, and with it 1 later lesson/)).toBeVisible();
});

test('the last booked lesson of a course is cancelled without a warning; when it is time, it is joined', async ({
  page,
  service,
}) => {
  await openBooked(page, [32, 42]);
  // Nothing follows lesson 4, so the plain dialog comes, whose "Cancel" leads on; in a warning it
  // would have closed everything.
  await cardButton(page, 'Lesson 4', 'Cancel').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('dialog')).toContainText('You have 3 free cancellations left');
  // It is cancelled on another device meanwhile.
  const booked = await asLinh<{ schedule_id: number }[]>(page, '/topic-registrations');
  await asLinh(page, '/topic-registrations/cancel', { schedule_id: booked.at(-1)?.schedule_id });
  // Nobody pressed anything: the page itself notices that the lesson has gone.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await service.control('booking', { learner: LINH, starts_in: 60 });
  await cardButton(page, 'Lesson 3', 'Join').click();
  await expect(button(page, 'Leave room')).toBeVisible();
});

test('a cancellation whose answer got lost ends well; a late answer leaves the next question open', async ({
  page,
  service,
}) => {
  // Topics with gaps between them aren't in a row, so `ask` meets no warning.
  await openBooked(page, [32, 52, 72]);
  const dialog = page.getByRole('dialog');
  const cancel = dialog.getByRole('button', { name: 'Cancel' });
  const ask = async (lesson: string) => {
    await cardButton(page, lesson, 'Cancel').click();
    await cancel.click();
    await expect(dialog).toContainText('free cancellation');
  };
  await ask('Lesson 3');
  await loseAnswer(page, CANCEL);
  await cancel.click();
  await expect(page.getByText('Booking canceled')).toBeVisible();
  await expect(dialog).toHaveCount(0);

  await ask('Lesson 5');
  await service.fault({ path: CANCEL, delayMs: 2500 });
  // Listens before the press. The delay of 2.5 seconds leaves time to skip this dialog and open
  // the next question before the answer arrives.
  const late = page.waitForResponse(`**${CANCEL}`);
  await cancel.click();
  await dialog.getByRole('button', { name: 'Skip' }).click();
  await expect(dialog).toHaveCount(0);
  await ask('Lesson 7');
  await late;
  // That nothing happens can't be waited for, so the page gets half a second to close the wrong
  // dialog.
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog', { name: 'Learning online' })).toBeVisible();
});
