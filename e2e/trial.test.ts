import type { Page } from '@playwright/test';

import { openNewcomer } from './openNewcomer.ts';
import { expect, test } from './test.ts';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const currentStep = (page: Page) => page.locator('[aria-current=step]');

test('a newcomer from Vietnam chooses a topic and a teacher: the lesson is held, once', async ({ page, service }) => {
  const holds = async () => (await service.requests('/register-temp')).length;
  const choose = page.getByRole('button', { name: /^Choose: / }).first();
  await service.fault({ path: '/topics/trial', body: { error_code: 7, message: 'Not now.' } });
  await openNewcomer(page, 'home');

  await test.step('topics that could not be had are asked for again', async () => {
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('My morning routine')).toBeVisible();
  });

  await test.step('the second tap on a topic chooses no teacher', async () => {
    await choose.dblclick({ delay: 60 });
    await expect(title(page, 'Choose Teacher')).toBeFocused();
    await expect(choose).toBeVisible();
    expect(await holds()).toBe(0);
  });

  await test.step('a refusal leads no further, from the profile either', async () => {
    await service.fault({ path: '*/register-temp', body: { error_code: 7, message: 'She is on holiday.' } });
    await page.getByRole('link', { name: 'Maria Santos' }).press('Enter');
    await page.getByRole('button', { name: 'Choose a teacher' }).click();
    await expect(page.getByText('She is on holiday.')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(currentStep(page)).toHaveText(/Teacher/);
  });

  await service.fault({ path: '*/register-temp', delayMs: 500 });
  await choose.dblclick({ delay: 60 });
  await page.getByRole('tablist').waitFor();
  expect(await holds()).toBe(2);
});

test('a newcomer from abroad also picks a time, and pays unless there is a session left', async ({ page, service }) => {
  const pickTime = async () => {
    await page.getByRole('button', { name: 'Book trial session' }).first().click();
    await page.getByRole('radio').first().click();
  };
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Confirm' });
  const learner = await openNewcomer(page, 'abroad');
  await page.getByRole('link', { name: 'My morning routine' }).click();
  await page.getByRole('heading', { name: 'Learning objectives' }).waitFor();
  await page.getByRole('button', { name: 'Book trial session' }).click();
  await expect(title(page, 'Choose Teacher')).toBeVisible();

  await test.step('closing the times takes the question back', async () => {
    await service.fault({ path: '*/booking-methods', delayMs: 700 });
    await pickTime();
    const answer = page.waitForResponse(/booking-methods/);
    await confirm.click();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await answer;
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(currentStep(page)).toHaveText(/Teacher/);
  });

  await pickTime();
  await confirm.dblclick({ delay: 60 });
  await expect(currentStep(page)).toHaveText(/Confirm/);
  expect(await service.requests('/booking-methods')).toHaveLength(2);

  await test.step('with a session left the lesson is booked at once', async () => {
    await service.control('learner', { learner, sessions_left: 1 });
    await page.getByRole('button', { name: 'Teacher' }).click();
    await pickTime();
    await confirm.dblclick();
    await page.getByRole('tab', { name: 'Profile' }).waitFor();
    expect(await service.requests('/register-plan')).toHaveLength(1);
  });
});

test('a first lesson is known to be booked, also when the answer got lost', async ({ page, service }) => {
  const learner = await openNewcomer(page, 'abroad');
  await service.control('learner', { learner, sessions_left: 1 });
  const book = page.getByRole('button', { name: 'Book trial session' }).first();
  await book.click();
  await expect(title(page, 'Choose Teacher')).toBeVisible();
  await book.click();
  await page.getByRole('radio').first().click();
  await service.fault({ path: '*/register-plan', lost: true, times: 99 });
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Your trial class')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();
});
