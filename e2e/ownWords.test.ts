/*
 * Takes a learner's own words through adding, correcting and deleting, and through the ways in
 * which sending can go wrong. Each test begins on the vocabulary screen, signed in anew. A word
 * counts as present when its edit button can be found, and the service's record of requests shows
 * whether a double click was sent once.
 */
import type { Page } from '@playwright/test';

import { loseAnswer } from './loseAnswer.ts';
import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';
const UNSTABLE = 'Connection is unstable, please try again later.';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const word = (page: Page) => page.getByRole('textbox', { name: 'Word/Phrase' });
const meaning = (page: Page) => page.getByRole('textbox', { name: 'Vietnamese meaning' });
/**
 * The name of the button holds the word, so it serves both as the way into the form and as the
 * proof that the word is in the list.
 */
const pen = (page: Page, of: string) => button(page, `Vocabulary editing: ${of}`);

test.beforeEach(async ({ page }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/VocabScreen');
});

test('a learner writes a word, corrects it and deletes it', async ({ page, service }) => {
  await button(page, 'Add vocabulary').click();
  await word(page).fill('hit the sack');
  await button(page, 'Complete').click();
  await expect(page.getByText('Content must not be empty')).toBeVisible();
  // Enter moves on to the meaning, and the typing below goes wherever the focus is.
  await word(page).press('Enter');
  await page.keyboard.type('đi ngu');
  await button(page, 'Complete').dblclick();
  await expect(pen(page, 'hit the sack')).toHaveCount(1);
  expect(await service.requests('/vocabularies/current/new')).toHaveLength(1);

  await pen(page, 'hit the sack').click();
  await expect(word(page)).toHaveValue('hit the sack');
  // The meaning was first typed without its tone mark, which gives this step something to correct.
  await meaning(page).fill('đi ngủ');
  await button(page, 'Complete').click();
  await expect(page.getByText('đi ngủ')).toBeVisible();

  await pen(page, 'hit the sack').click();
  await button(page, 'Delete word').click();
  await button(page, 'Cancel').click();
  await button(page, 'Delete word').click();
  await button(page, 'OK').dblclick();
  // Waiting for another word first makes sure that the list is showing. On a list not yet drawn,
  // the count of 0 below would pass for nothing.
  await expect(pen(page, 'touch base')).toBeVisible();
  await expect(pen(page, 'hit the sack')).toHaveCount(0);
  // Neither the cancelled round nor the second click on OK has sent a deletion of its own.
  expect(await service.requests('/vocabularies/current/delete')).toHaveLength(1);
});

test('a form that could not be sent keeps its texts and says why; sent twice it adds one word', async ({
  page,
  service,
}) => {
  await button(page, 'Add vocabulary').click();
  await word(page).fill('under the weather');
  await meaning(page).fill('không khỏe');
  const network = await networkOf(page);
  await network.cut();
  await button(page, 'Complete').click();
  await expect(page.getByText(UNSTABLE)).toBeVisible();
  // The form stays open with its texts, so the same button can be pressed again for the refusal
  // and then for the lost answer.
  await network.restore();

  const refusal = { error_code: 1, message: 'This word is too long.' };
  await service.fault({ path: '/vocabularies/current/new', body: refusal });
  await button(page, 'Complete').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(word(page)).toHaveValue('under the weather');
  await expect(meaning(page)).toHaveValue('không khỏe');

  await loseAnswer(page, '/vocabularies/current/new');
  await button(page, 'Complete').click();
  // Exactly one: the lost answer must neither hide the word nor lead to a second copy.
  await expect(pen(page, 'under the weather')).toHaveCount(1);
});

test('who goes back before the answer stays where they went', async ({ page, service }) => {
  // The delay keeps the answer away until another word's form has been opened.
  await service.fault({ path: '/vocabularies/current/new', delayMs: 2000 });
  await button(page, 'Add vocabulary').click();
  await word(page).fill('call it a day');
  await meaning(page).fill('nghỉ tay');
  await button(page, 'Complete').click();
  await page.goBack();
  await pen(page, 'touch base').click();
  await expect(page.getByText('The word is in your word book now.')).toBeVisible();
  // The late answer announces itself but must not close this form or put its own word into it.
  await expect(word(page)).toHaveValue('touch base');
  await page.goBack();
  await expect(pen(page, 'call it a day')).toBeVisible();
});
