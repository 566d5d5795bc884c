import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

const MINH = '0900000004';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a quiz that comes without its content says so, and one of a session that is over says nothing', async ({
  page,
  service,
}) => {
  await openAs(page, MINH);
  await service.fault({ path: '/quiz', body: { error_code: 0 } });
  await button(page, 'Start Quiz').first().click();
  await expect(page.getByRole('dialog', { name: 'Oops' })).toContainText('Connection is unstable');
  await button(page, 'OK').click();
  await page.goBack();

  await service.control('session', { learner: MINH, do: 'revoke' });
  await button(page, 'Start Quiz').first().click();
  await expect(page.getByText('Already a member?')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('an answer counts that arrives after its exam was left, and a refusal is told no more', async ({
  page,
  service,
}) => {
  const path = '/vocabularies/examinations/answer';
  const result = page.getByRole('main', { name: 'Result' });
  const leave = async () => {
    await page.getByRole('radio').first().click();
    await button(page, 'Go back').click();
    await button(page, 'Agree').click();
    await expect(result.getByText('0', { exact: true })).toHaveCount(2);
  };
  await openAs(page, MINH);
  await page.goto('/workbench/PracticeVocab');
  await service.fault({ path, delayMs: 4000 });
  await leave();
  await expect(result.getByText('1', { exact: true })).toBeVisible();

  await button(page, 'Keep practicing').click();
  await service.fault({ path, delayMs: 4000, body: { error_code: 1, message: 'Not now.' } });
  const refused = page.waitForResponse(`**${path}`);
  await leave();
  await refused;
  await page.waitForTimeout(500);
  await expect(page.getByText('Not now.')).toHaveCount(0);
});

test('a second tap on the last "Continue" leaves the result open', async ({ page, service }) => {
  await service.control('learner', { learner: MINH, words: 4 });
  await openAs(page, MINH);
  await page.goto('/workbench/PracticeVocab');
  for (let count = 1; count <= 4; count++) {
    await expect(page.getByText(`${count}/4`)).toBeVisible();
    await page.getByRole('radio').first().click();
    const goOn = button(page, 'Continue');
    await expect(goOn).toBeEnabled();
    await (count === 4 ? goOn.dblclick() : goOn.click());
  }
  await expect(button(page, 'Keep practicing')).toBeVisible();
  await button(page, 'Another time').click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('notes that could not be had are there when the learner comes back', async ({ page, service }) => {
  await openAs(page, MINH);
  await page.goto('/workbench/VocabScreen');
  await service.fault({ method: 'GET', path: '/users/save-messages', status: 500 });
  await page.getByRole('tab', { name: 'Save from chat' }).click();
  await expect(page.getByText("You haven't saved any chats yet")).toBeVisible();
  await page.getByRole('tab', { name: 'Saved', exact: true }).first().click();
  await button(page, 'Add vocabulary').click();
  await page.goBack();
  await page.getByRole('tab', { name: 'Save from chat' }).click();
  await expect(page.getByText(/^Ask for more time to answer/)).toBeVisible();
});
