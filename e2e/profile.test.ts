import type { Page } from '@playwright/test';

import { openAs } from './openAs.ts';
import { expect, test } from './test.ts';

/** Phone codes follow the device's region. */
test.use({ locale: 'en-VN' });

const LINH = '0900000001';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function signInWithGoogle(page: Page, account: string): Promise<void> {
  await page.goto('/home');
  const google = page.getByRole('button', { name: /Google/ });
  const [popup] = await Promise.all([page.waitForEvent('popup'), google.click()]);
  await popup.getByRole('button', { name: account }).click();
}

test('whoever has told nothing yet is asked step by step, and reads why a step stays', async ({ page, service }) => {
  await openAs(page, LINH);
  await service.fault({ path: '/configurations/user-audiences', status: 200, body: { error_code: 1 } });
  await service.control('learner', { learner: LINH, name: null, audience_type: null, gender: null });

  await test.step('"Your name"', async () => {
    await page.getByRole('textbox', { name: 'Full name' }).fill('Nguyễn Linh');
    await page.getByRole('textbox', { name: 'English name' }).fill('Linh N.');
    await expect(page.getByText('Please enter the English name, without signs')).toBeVisible();
    await expect(button(page, 'Continue')).toBeDisabled();
    await page.getByRole('textbox', { name: 'English name' }).fill('Linh');
    await button(page, 'Continue').dblclick();
  });

  await test.step('"Tôi là...": the list and the answer fail first', async () => {
    await expect(page.getByRole('heading', { name: 'Tôi là...' })).toBeVisible();
    await button(page, 'Retry').click();
    await page.getByRole('radio', { name: 'Worker' }).click();
    const refusal = { error_code: 1, message: 'Not today.' };
    await service.fault({ path: '/users/update-profile', status: 200, body: refusal });
    await button(page, 'Continue').click();
    await expect(page.getByText('Not today.')).toBeVisible();
    await expect(page.getByRole('radio', { name: 'Worker' })).toBeChecked();
    await button(page, 'Continue').click();
  });

  await test.step('"Tôi là..." once more', async () => {
    await page.getByRole('radio', { name: 'Nữ' }).click();
    // The question before may still be on its way out.
    await button(page, 'Continue').last().click();
  });

  await expect(page.getByText('Account signed up successfully')).toBeVisible();
  await expect(page.getByText('Welcome Linh to Tavo')).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).click();
  const saved = (await service.requests('/users/update-profile')).filter(({ status }) => status === 200);
  expect(saved.map(({ body }) => body)).toEqual([
    { full_name: 'Nguyễn Linh', name: 'Linh' },
    { audience_type: 15000 },
    { audience_type: 15000 },
    { gender: 1 },
  ]);
});

for (const by of ['service', 'firebase']) {
  test(`a newcomer with a Google account proves a phone number first, codes by ${by}`, async ({ page, service }) => {
    await service.control('codes', { by });
    await signInWithGoogle(page, 'Somebody new');
    const firstQuestion = page.locator('#root').getByRole('heading', { name: 'Your name', includeHidden: true });
    const number = page.getByRole('textbox', { name: 'Enter phone number' });

    await test.step('the questions that come below it take neither the back key nor the focus', async () => {
      await expect(firstQuestion).toBeAttached();
      await expect(number).toBeVisible();
      await page.goBack();
      await button(page, 'Cancel').click();
    });
    await number.fill('0900000004');
    await button(page, 'Continue').click();
    await expect(page.getByText('This account already exists')).toBeVisible();
    await number.fill('0912345678');
    await button(page, 'Continue').click();
    await expect(page.getByText('+84912345678')).toBeVisible();

    const code = page.getByRole('textbox', { name: 'Confirm phone number' });
    await code.fill('654321');
    await button(page, 'Continue').click();
    await expect(page.getByText('This code is not right.')).toBeVisible();

    await test.step('a code that is used up is not asked for again', async () => {
      await service.fault({ path: '/users/me', status: 200, body: { error_code: 1, message: 'One moment.' } });
      await code.fill('123456');
      await button(page, 'Continue').dblclick();
      await expect(page.getByText('One moment.')).toBeVisible();
      await button(page, 'Continue').click();
    });
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(firstQuestion).toBeFocused();
    expect((await service.requests('/auth/verify-phone')).filter(({ status }) => status === 200)).toHaveLength(1);

    await page.reload();
    await expect.poll(async () => (await service.requests('/users/me')).length).toBeGreaterThan(3);
    await expect(number).toBeHidden();
  });
}

test('a call that comes in the middle of a step is answered, and the step waits for the end', async ({
  page,
  service,
}) => {
  await openAs(page, LINH);
  await service.control('learner', { learner: LINH, name: null });
  const name = page.getByRole('textbox', { name: 'Full name' });
  await name.fill('Nguyễn Linh');
  await service.control('teacher', { do: 'offer', learner: LINH });
  await button(page, 'Reject').click();
  await expect(name).toHaveValue('Nguyễn Linh');

  await service.control('teacher', { do: 'offer', learner: LINH });
  await button(page, 'Accept').click();
  // The teacher has come, and nothing lies over the lesson.
  await expect(page.getByRole('timer')).toHaveText(/^24:/);
  await page.getByRole('button', { name: 'Chat' }).click();
  await expect(name).toBeHidden();
  await service.control('teacher', { do: 'close', learner: LINH });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(name).toBeVisible();
});

test('popups wait for a question that stands there from the start', async ({ page, service }) => {
  await service.control('learner', { learner: LINH, name: null });
  await openAs(page, LINH);
  await page.getByRole('textbox', { name: 'Full name' }).fill('Nguyễn Linh');
  const popups = page.waitForResponse(/user\/popups/);
  await service.control('teacher', { do: 'review', learner: LINH });
  await popups;
  await page.waitForTimeout(1000);
  await expect(button(page, 'See details')).toBeHidden();
  await page.getByRole('textbox', { name: 'English name' }).fill('Linh');
  await button(page, 'Continue').click();
  await button(page, 'See details').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('opened as a page, the question for the phone number says that it counts, and closes', async ({ page }) => {
  await openAs(page, LINH);
  await page.goto('/workbench/UpdatePhone');
  await page.getByRole('textbox', { name: 'Enter phone number' }).fill('0912345678');
  await button(page, 'Continue').click();
  // The learner types on without looking for the field.
  await expect(page.getByRole('textbox', { name: 'Confirm phone number' })).toBeFocused();
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Confirmed')).toBeVisible();
  await expect(page.getByText('+84912345678')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Courses' })).toBeVisible();
});

test('the back key is meant for a question from the moment that it is there', async ({ page, service }) => {
  await openAs(page, LINH);
  // A browser's back button is the app's only after the first touch.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.evaluate(() =>
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role="dialog"] input')) return;
      observer.disconnect();
      // Before the browser has drawn it.
      history.back();
    }).observe(document, { subtree: true, childList: true }),
  );
  await service.control('learner', { learner: LINH, name: null });
  await button(page, 'Cancel').click();
  await expect(page.getByRole('heading', { name: 'Your name' })).toBeVisible();
});

const waysOut = [
  ['the name', { name: null }, 'Your name', 'Already a member? Log in'],
  ['the phone number', { phone: null }, 'Enter phone number', 'Login'],
] as const;

for (const [what, fields, title, leadsTo] of waysOut) {
  test(`whoever doesn't want to tell ${what} can sign out`, async ({ page, service }) => {
    await openAs(page, LINH);
    const yes = { error_code: 0, data: true };
    await service.fault({ path: '/auth/need-verify-phone', status: 200, body: yes, times: 9 });
    await service.control('learner', { learner: LINH, ...fields });
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await button(page, 'Cancel').click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.goBack();
    await button(page, 'Logout').click();
    await expect(page.getByRole('button', { name: leadsTo })).toBeVisible();
    await expect(page.getByRole('heading', { name: title })).toBeHidden();
  });
}
