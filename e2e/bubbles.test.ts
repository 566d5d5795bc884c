/*
 * Follows messages through the chat, both in the support dialog and in a lesson: sending, reading
 * back, translating, saving, copying, and opening pictures. Both places show the talk as a `log`,
 * so one locator serves them. `service` makes requests fail or wait, writes as another
 * participant, or supplies a whole talk. Delays are there to make a state in between visible
 * before the answer ends it.
 */
import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const MESSAGES = '/chat/channels/messages';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const chat = (page: Page) => page.getByRole('log');

async function openSupport(page: Page): Promise<void> {
  await openAs(page, MINH);
  await button(page, 'Support').click();
  // Callers can read or scroll at once, since this waits until the talk is visible.
  await chat(page).waitFor();
}

test('a message that failed waits until its sender comes back, and goes out by a press', async ({ page, service }) => {
  await openSupport(page);
  // Half a second passes before the failure, or "Sending" might be gone before it is looked for.
  await service.fault({ method: 'POST', path: MESSAGES, status: 500, delayMs: 500 });
  await page.getByRole('dialog').getByRole('textbox').fill('I hear nothing');
  await button(page, 'Send').click();
  await expect(chat(page).getByText('Sending')).toBeVisible();
  // Closed while the message is still on its way: its failure has to be there when the chat opens
  // again.
  await button(page, 'Close').click();
  await expect(chat(page)).toBeHidden();
  await button(page, 'Support').click();
  await chat(page).getByRole('button', { name: 'Submit error. Click to resend' }).click();
  await expect(chat(page).getByText('Sent', { exact: true })).toBeVisible();
  // Sent again, the message takes the place of the failed one; a second bubble would make it two.
  await expect(chat(page).getByText('I hear nothing')).toHaveCount(1);
});

test('a talk is read back to its beginning, and an answer that comes meanwhile waits below', async ({
  page,
  service,
}) => {
  await openSupport(page);
  const last = chat(page).getByText("That's what we are here for.");
  const first = chat(page).getByText('Hello Minh! This is the Tavo team.');
  await expect(last).toBeInViewport();
  // The wheel turns whatever lies under the mouse.
  await chat(page).hover();
  // One turn of the wheel may not reach the beginning, so scrolling and looking are repeated
  // together, with half a second to look each time.
  await expect(async () => {
    await page.mouse.wheel(0, -2000);
    await expect(first).toBeInViewport({ timeout: 500 });
  }).toPass();
  // Screen readers follow the page, not the screen.
  await expect(chat(page)).toContainText(/Hello Minh!.*That's what we are here for\./);

  const place = await first.boundingBox();
  const body = { channel_id: 'support-1004', message: 'From my tablet', message_type: 0, nonce: 'tablet' };
  // Written as the same learner, but not through this page, which has to learn of it from the
  // service.
  await service.control('as', { learner: MINH, path: `/v1.1${MESSAGES}`, body });
  const answer = chat(page).getByText('Somebody from our team will write back soon.');
  // Only attached: it waits below, out of view.
  await expect(answer).toBeAttached();
  // Compared to the pixel, as the line being read mustn't move when something is added below.
  expect(await first.boundingBox()).toEqual(place);
  await button(page, 'Newest messages').click();
  await expect(answer).toBeInViewport();
});

test('in a lesson a text is translated and kept; a refused bookmark goes back', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
  // A pattern, since the name can end in the number of unread messages.
  await page.getByRole('button', { name: /^Chat/ }).click();
  await service.control('teacher', { do: 'message', text: 'Good morning!' });
  await chat(page).getByRole('switch', { name: 'Translate' }).click();
  await expect(chat(page).getByText('[vi] Good morning!')).toBeVisible();

  const bookmark = chat(page).getByRole('switch', { name: 'Save' });
  // The refusal stands in the body: the HTTP status is 200, so a page that looked at the status
  // alone would take it for a success.
  const body = { error_code: 1, message: 'No room for more notes' };
  await service.fault({ method: 'POST', path: '/users/save-messages', status: 200, body, delayMs: 500 });
  await bookmark.click();
  // Checked before the answer, which takes half a second; the refusal then turns it back.
  await expect(bookmark).toBeChecked();
  await expect(page.getByText(body.message)).toBeVisible();
  await expect(bookmark).not.toBeChecked();
  await bookmark.click();
  await expect.poll(async () => (await service.requests('/users/save-messages')).at(-1)?.status).toBe(200);
  // After a reload the page has to get the mark from the service again.
  await page.reload();
  await page.getByRole('button', { name: /^Chat/ }).click();
  await expect(bookmark).toBeChecked();
});

test('what somebody wrote can be copied, and pictures open where they were pressed', async ({ page, service }) => {
  const text = 'Look at www.tavo.example/sound, please.';
  const message = {
    id: 'm1',
    nonce: 'n1',
    sequence: 1,
    sender: { id: 9001, name: 'Anna', avatar: '' },
    sent_at: 1_767_261_600,
    message: text,
    message_type: 3,
    payload: { attachments: [11, 12, 13].map((id) => ({ id, url: `/images/topics/${id}.svg` })) },
  };
  const body = { error_code: 0, data: [message] };
  // Stands in for the service's own talk, up to ten times, so that asking again brings the same
  // message.
  await service.fault({ method: 'GET', path: MESSAGES, status: 200, body, times: 10 });
  // Without it the browser could refuse the copying, or the reading at the end.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openSupport(page);

  await chat(page).getByRole('button', { name: 'Photo 2' }).click();
  const picture = page.getByRole('dialog', { name: 'Anna' }).getByRole('img', { name: 'Anna' });
  // The second of the ids 11, 12 and 13.
  await expect(picture).toHaveAttribute('src', /topics.12/);
  await page.keyboard.press('Escape');
  await expect(picture).toBeHidden();

  // The address was written without a scheme and with a comma behind it: the link adds the one and
  // leaves out the other.
  await expect(chat(page).getByRole('link')).toHaveAttribute('href', 'https://www.tavo.example/sound');
  // Held for a second, a long press brings up the menu. The corner lies on "Look at", away from
  // the link.
  await chat(page)
    .getByText('Look at')
    .click({ delay: 1000, position: { x: 5, y: 5 } });
  await page.getByRole('button', { name: 'Copy' }).click();
  await expect(page.getByText('Copied')).toBeVisible();
  // The text as it was written, not as the link spells it.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(text);
});
