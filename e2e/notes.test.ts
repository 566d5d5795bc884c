/*
 * Drives the notes list through a real browser, from a sentence saved during a lesson to notes the
 * learner writes, changes and deletes by hand. Each test signs a learner in with `openAs`, acts on
 * the screen, and then compares what the page shows with the requests the service has recorded.
 * Faults, delays and a cut network are set up just before the step they should hit, so their order
 * among the clicks matters. The writing test runs once for each entry in `BUILDS`.
 */
import type { Page } from '@playwright/test';

import { loseAnswer } from './loseAnswer.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { BUILDS, expect, test } from './test.ts';

const LINH = '0900000001';
const MINH = '0900000004';
const NOTES = '/users/save-messages';
const OLDEST = /^How my manager ends every call/;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const list = (page: Page) => page.getByTestId('note.listNote');
const field = (page: Page) => page.getByRole('dialog').getByRole('textbox');
/**
 * Creating, changing and deleting share one path, so the method is what tells them apart. That
 * lets a test count, say, one POST and no PUT for the same note.
 */
const sent = async (service: Service, method: string) =>
  (await service.requests('')).filter((request) => request.method === method && request.path.includes(NOTES));

async function openNotes(page: Page): Promise<void> {
  await page.goto('/workbench/VocabScreen');
  await page.getByRole('tab', { name: 'Save from chat' }).click();
}

test('a sentence saved in a lesson stands under its topic, with teacher and date', async ({ page, service }) => {
  await openAs(page, LINH);
  await openNotes(page);
  await expect(page.getByText("You haven't saved any chats yet")).toBeVisible();

  await page.goto('/workbench');
  await button(page, 'Ask for a lesson').click();
  // Teacher and topic are read from the room while it is open, because the notes list is checked
  // against them after the lesson is over.
  const teacher = (await page.getByRole('button', { name: /Teacher information$/ }).textContent()) ?? '';
  const topic = (await page.getByRole('main', { name: 'Room' }).getByRole('heading', { level: 1 }).textContent()) ?? '';
  await page.getByRole('button', { name: /^Chat/ }).click();
  await service.control('teacher', { do: 'message', text: 'Say "at the corner".' });
  await page.getByRole('log').getByRole('switch', { name: 'Save' }).click();
  // The lesson may end only once the save has been answered. Until a request is recorded, `at(-1)`
  // gives undefined and the poll simply asks again.
  await expect.poll(async () => (await service.requests(NOTES)).at(-1)?.status).toBe(200);
  await service.control('teacher', { do: 'close' });
  // Both names may be on the page at once, and a locator that matches several elements refuses to
  // click, hence `last()`.
  await button(page, /^(Close|Leave)$/)
    .last()
    .click();

  await openNotes(page);
  await expect(list(page).getByText('Say "at the corner".')).toBeVisible();
  await button(page, `See details: ${topic}`).click();
  // The British form gives day, month and year, so 5 March 2025 reads 05/03/2025. The tooltip must
  // hold the teacher's name and this date and nothing else.
  const today = new Date().toLocaleDateString('en-GB');
  await expect(page.getByRole('tooltip')).toHaveText(`${teacher}${today}`);
});

// Their lists lead to a new row in ways of their own.
for (const [components, build] of Object.entries(BUILDS)) {
  test.describe(`with the components of a ${components}`, () => {
    test.use({ build });

    test('a note is written, changed and deleted, and is in view wherever the list was', async ({ page, service }) => {
      await openAs(page, MINH);
      await openNotes(page);
      await list(page).hover();
      // One turn of the wheel may not reach the end, so the block repeats: scroll by 3000, look
      // for 100 ms, scroll again. The list has to stand at its oldest note before a new one is
      // added, or the check that the new row comes into view would prove nothing.
      await expect(async () => {
        await page.mouse.wheel(0, 3000);
        await expect(list(page).getByText(OLDEST)).toBeInViewport({ timeout: 100 });
      }).toPass();

      await button(page, 'Add notes').click();
      await field(page).fill('  To break the ice  ');
      // The second click of the pair must not send the note again; the single POST counted below
      // shows it.
      await button(page, 'Complete').dblclick();
      await expect(list(page).getByText('To break the ice', { exact: true })).toBeInViewport();
      await expect(field(page)).toBeHidden();
      expect(await sent(service, 'POST')).toHaveLength(1);

      await button(page, 'Edit notes: To break the ice').click();
      // The text differs from the saved one in trailing white space alone. That counts as no
      // change, so the form closes without a PUT.
      await field(page).fill('To break the ice \n');
      await button(page, 'Complete').click();
      await expect(field(page)).toBeHidden();
      expect(await sent(service, 'PUT')).toHaveLength(0);
      await button(page, 'Edit notes: To break the ice').click();
      await field(page).fill('Break the ice!');
      await button(page, 'Complete').click();
      await expect(list(page).getByText('Break the ice!')).toBeVisible();
      await expect(field(page)).toBeHidden();

      await button(page, 'Remove: Break the ice!').click();
      // Cancelling comes first, and the note must still be there to be removed again. The one
      // DELETE at the end therefore belongs to the confirmed round.
      await button(page, 'Cancel').click();
      await button(page, 'Remove: Break the ice!').click();
      await button(page, 'Ok').click();
      await expect(list(page).getByText('Break the ice!')).toHaveCount(0);
      expect(await sent(service, 'DELETE')).toHaveLength(1);
    });
  });
}

test('a refused note keeps its text, a lost answer makes no second one, a late one closes no other', async ({
  page,
  service,
}) => {
  const network = await networkOf(page);
  await openAs(page, MINH);
  await page.goto('/workbench/VocabScreen');
  // The words have to be loaded before the network goes, so that the cut strikes the fetching of
  // the notes and not the screen itself.
  await expect(page.getByTestId('allWords')).toContainText('luggage');
  await network.cut();
  await page.getByRole('tab', { name: 'Save from chat' }).click();
  await expect(page.getByText('Connection is unstable')).toBeVisible();
  await network.restore();
  // Nothing is clicked after the network returns: the notes have to arrive without the learner's
  // help.
  await expect(list(page).getByRole('button', { name: /^Edit notes/ })).not.toHaveCount(0);

  await button(page, 'Add notes').click();
  await field(page).fill('   ');
  await button(page, 'Complete').click();
  await expect(page.getByText('Content must not be empty')).toBeVisible();
  await field(page).fill('Better late than never');
  // The refusal comes with status 200, so the page can tell it from success only by `error_code`
  // in the body.
  const body = { error_code: 1, message: 'No room for more notes' };
  await service.fault({ method: 'POST', path: NOTES, status: 200, body });
  await button(page, 'Complete').click();
  await expect(page.getByText(body.message)).toBeVisible();
  await expect(field(page)).toHaveValue('Better late than never');

  await loseAnswer(page, NOTES);
  // The form still holds the refused text, so pressing the button is enough to send it once more.
  await button(page, 'Complete').click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText(/^Connection is unstable/)).toHaveCount(0);
  // A note sent twice would stand here twice. The count of 1 also proves that the note is there
  // although its answer was lost.
  await expect(list(page).getByText('Better late than never')).toHaveCount(1);

  await button(page, 'Add notes').click();
  await field(page).fill('Slow and steady');
  // Two seconds leave room to close this form and open the next one before the answer is in.
  await service.fault({ method: 'POST', path: NOTES, delayMs: 2000 });
  await button(page, 'Complete').click();
  await page.keyboard.press('Escape');
  await expect(field(page)).toBeHidden();
  await button(page, 'Add notes').click();
  await expect(field(page)).toHaveValue('');
  await field(page).fill('Something else');
  // Being attached is enough, as the open dialog may lie over the list. From here on the late
  // answer has reached the page.
  await expect(list(page).getByText('Slow and steady')).toBeAttached();
  // A form that closes or empties itself would do so shortly after the answer. Without this pause
  // the next check could pass too early.
  await page.waitForTimeout(500);
  await expect(field(page)).toHaveValue('Something else');
});

test('notes that could not be had are there when the learner comes back', async ({ page, service }) => {
  await openAs(page, MINH);
  // The fault has to be in place before the notes are opened, or the first fetch would succeed.
  await service.fault({ method: 'GET', path: NOTES, status: 500 });
  await openNotes(page);
  await expect(page.getByText('The service is not available right now.')).toBeVisible();
  await page.getByRole('tab', { name: 'Saved', exact: true }).first().click();
  // Going to another screen and back is the whole remedy here; no button for trying again is
  // pressed.
  await button(page, 'Add vocabulary').click();
  await page.goBack();
  await page.getByRole('tab', { name: 'Save from chat' }).click();
  await expect(page.getByText(/^Ask for more time to answer/)).toBeVisible();
});
