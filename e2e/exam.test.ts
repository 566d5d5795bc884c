import type { Page } from '@playwright/test';

import { networkOf } from './network.ts';
import { openAs } from './openAs.ts';
import type { Service } from './service.ts';
import { expect, test } from './test.ts';

const LINH = '0900000001';
const HOA = '0900000006';
const ANSWER = '/vocabularies/examinations/answer';

/** What Hoa has saved, the last word first. */
const WORDS = [
  ['harbour', 'where ships are safe'],
  ['blanket', 'it keeps you warm in bed'],
  ['whisper', 'to speak very quietly'],
  ['orchard', 'a garden of fruit trees'],
] as const;

const save = (service: Service, learner: string, [vocabulary, meaning]: readonly [string, string]) =>
  service.control('as', { learner, path: '/v1.2/vocabularies/current/new', body: { vocabulary, meaning } });

const question = (page: Page, word: string) => page.getByRole('heading', { name: `What does "${word}" mean?` });
const option = (page: Page, name: string) => page.getByRole('radio', { name });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openExam(page: Page, service: Service): Promise<void> {
  for (const word of WORDS.toReversed()) await save(service, HOA, word);
  await openAs(page, HOA);
  await page.goto('/workbench/PracticeVocab');
  await expect(question(page, 'harbour')).toBeVisible();
}

test('a learner takes an exam to its end, and leaves the next one in the middle', async ({ page, service }) => {
  await openExam(page, service);
  await option(page, 'to speak very quietly').click();
  await expect(page.getByRole('status').filter({ hasText: 'Wrong' })).toContainText('where ships are safe');
  await expect(option(page, 'to speak very quietly Wrong')).toBeChecked();
  await expect(option(page, 'where ships are safe Correct')).not.toBeChecked();
  await press(page, 'Continue');
  for (const [word, meaning] of WORDS.slice(1)) {
    await expect(question(page, word)).toBeFocused();
    await option(page, meaning).click();
    await expect(page.getByRole('status').filter({ hasText: 'Correct' })).toBeVisible();
    // The second half of a double press must not skip the result.
    await page.getByRole('button', { name: 'Continue' })[word === 'orchard' ? 'dblclick' : 'click']();
  }
  await expect(page.getByRole('heading', { name: 'Result' })).toBeVisible();
  await expect(page.getByText('3', { exact: true })).toBeVisible();
  await expect(page.getByText('1', { exact: true })).toBeVisible();

  // It asks for the words that come next.
  await press(page, 'Keep practicing');
  await expect(question(page, 'whisper')).toBeVisible();
  await option(page, 'to speak very quietly').click();
  await press(page, 'Go back');
  await press(page, 'Cancel');
  await press(page, 'Continue');
  await expect(question(page, 'orchard')).toBeVisible();
  await press(page, 'Go back');
  await press(page, 'Agree');
  await expect(page.getByText('1', { exact: true })).toBeVisible();
  await expect(page.getByText('0', { exact: true })).toBeVisible();
  await press(page, 'Another time');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('who gets no exam reads why, and can try again or finds it once the network is back', async ({
  page,
  service,
}) => {
  await openAs(page, LINH);
  await page.goto('/workbench/PracticeVocab');
  await expect(page.getByText('Save at least 4 words to practise them.')).toBeVisible();
  await save(service, LINH, WORDS[0]);
  await service.fault({ path: '/vocabularies/examinations', delayMs: 500 });
  await page.getByRole('button', { name: 'Retry' }).dblclick();
  await expect(question(page, 'harbour')).toBeVisible();
  expect(await service.requests('/examinations')).toHaveLength(2);

  const network = await networkOf(page);
  await press(page, 'Go back');
  await press(page, 'Agree');
  await expect(page.getByRole('heading', { name: 'Result' })).toBeVisible();
  await network.cut();
  await press(page, 'Keep practicing');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await network.restore();
  await expect(page.getByRole('radio')).toHaveCount(4);
});

test('no answer is lost, counted twice or passed over', async ({ page, service }) => {
  await openExam(page, service);
  const right = option(page, 'where ships are safe');
  await service.fault({ path: ANSWER, body: { error_code: 2908, message: 'Not now.' } });
  await right.click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toHaveCount(0);

  await service.fault({ path: ANSWER, delayMs: 1000 });
  await right.dblclick();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press(page, 'Continue');
  await expect(question(page, 'blanket')).toBeVisible();
  expect(await service.requests(ANSWER)).toHaveLength(2);
});

test('the result opens only over the exam that was left, and says when it could not be had', async ({
  page,
  service,
}) => {
  await openExam(page, service);
  await press(page, 'Go back');
  await press(page, 'Agree');
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.waitForTimeout(800);
  await expect(page.getByRole('tablist')).toBeVisible();

  await page.goto('/workbench/PracticeVocab');
  await service.fault({ path: '/vocabularies/examinations/*', body: { error_code: 2908 } });
  await press(page, 'Go back');
  await press(page, 'Agree');
  await expect(page.getByText('Something went wrong. Please try again later')).toBeVisible();
  await expect(page.getByText('0', { exact: true })).toHaveCount(0);
  await press(page, 'Retry');
  await expect(page.getByText('0', { exact: true })).toHaveCount(2);
});

test('an answer counts that arrives after its exam was left, and a refusal is told no more', async ({
  page,
  service,
}) => {
  const result = page.getByRole('main', { name: 'Result' });
  const leave = async () => {
    await page.getByRole('radio').first().click();
    await press(page, 'Go back');
    await press(page, 'Agree');
    await expect(result.getByText('0', { exact: true })).toHaveCount(2);
  };
  await openExam(page, service);
  await service.fault({ path: ANSWER, delayMs: 4000 });
  await leave();
  await expect(result.getByText('1', { exact: true })).toBeVisible();

  await press(page, 'Keep practicing');
  await service.fault({ path: ANSWER, delayMs: 4000, body: { error_code: 1, message: 'Not now.' } });
  const refused = page.waitForResponse(`**${ANSWER}`);
  await leave();
  await refused;
  await page.waitForTimeout(500);
  await expect(page.getByText('Not now.')).toHaveCount(0);
});
