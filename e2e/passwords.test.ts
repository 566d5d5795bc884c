/*
 * Leads learners back into accounts whose password is forgotten, was never set, or isn't needed
 * because Google lets them in. openLogin is the common start, and enterAsTrang goes on from it to
 * the dialog about Google. The two tests that need a code run once for each sender of codes and
 * share confirmCode. Faults are set before the press that should meet them, and the service's list
 * of requests then shows whether a double press was sent twice.
 */
import type { Page } from '@playwright/test';

import { loseAnswer } from './loseAnswer.ts';
import { fillLogin } from './signIn.ts';
import { expect, test } from './test.ts';

/** Phone codes follow the device's region. */
test.use({ locale: 'en-VN' });

/** As it is typed: the spaces belong to it. */
const NEW_PASSWORD = ' brand new ';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Exact, because Playwright otherwise takes a name as part of a longer one: 'Password' would also
 * find 'Password confirm', and an action on two matches fails.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const login = (page: Page) => page.getByTestId('login.loginButton').click();

async function openLogin(page: Page): Promise<void> {
  await page.goto('/home');
  await press(page, 'Already a member? Log in');
}

/** Trang has made her account with Google, and has no password. */
async function enterAsTrang(page: Page): Promise<void> {
  await openLogin(page);
  await fillLogin(page, '0900000007', 'any password');
  await login(page);
  await expect(page.getByRole('dialog')).toContainText('You are using a Google account');
  await expect(page.getByRole('dialog')).toContainText('0900000007');
}

/**
 * Gives a wrong code first, which has to stay in the field beside the message, then the right one.
 * It returns right after the second press, so callers must wait for what follows.
 */
async function confirmCode(page: Page, button: string): Promise<void> {
  const code = field(page, 'Confirm phone number');
  await code.fill('654321');
  await press(page, button);
  await expect(page.getByText('This code is not right.')).toBeVisible();
  await expect(code).toHaveValue('654321');
  await code.fill('123456');
  await press(page, button);
}

for (const by of ['service', 'firebase']) {
  test.describe(`with codes from ${by}`, () => {
    test.beforeEach(({ service }) => service.control('codes', { by }));

    test('a forgotten password gives way to a new one', async ({ page, context, service }) => {
      await openLogin(page);
      await page.getByText('Forgot password?').click();
      const send = () => press(page, 'Send verification code');
      const phone = field(page, 'Enter phone number');

      await phone.fill('0900000004');
      await context.setOffline(true);
      await send();
      await expect(page.getByRole('dialog')).toContainText('Connection is unstable');
      await press(page, 'Ok');
      await context.setOffline(false);
      await send();
      // The region VN turns the leading 0 into +84: 0900000004 becomes +84900000004.
      await expect(page.getByText('+84900000004')).toBeVisible();
      await confirmCode(page, 'Continue');

      await field(page, 'Password').fill(NEW_PASSWORD);
      // Without its outer spaces 'brand new' must not pass for ' brand new '. A form that trimmed
      // both would find them equal.
      await field(page, 'Password confirm').fill(NEW_PASSWORD.trim());
      await press(page, 'Reset');
      await expect(page.getByText('Password confirmation must match')).toBeVisible();
      await field(page, 'Password confirm').fill(NEW_PASSWORD);
      // The answer gets lost, and it is sent once more.
      await loseAnswer(page, '/reset-password');
      await page.getByRole('button', { name: 'Reset' }).dblclick();
      await expect(page.getByText('Your password has been changed.')).toBeVisible();
      // One request whose answer is lost and one repeat make two. A second press that counted
      // would add to them.
      expect(await service.requests('/auth/reset-password')).toHaveLength(2);

      await press(page, 'Already a member? Log in');
      await fillLogin(page, '0900000004', NEW_PASSWORD);
      await login(page);
      await expect(page.getByRole('tablist')).toBeVisible();
    });

    test('an account made with Google gets its first password', async ({ page, service }) => {
      await enterAsTrang(page);
      await press(page, 'Create a new password');
      await field(page, 'New password').fill(NEW_PASSWORD);
      await field(page, 'Confirm new password').fill(NEW_PASSWORD);
      await press(page, 'Continue');
      await expect(field(page, 'Enter phone number')).toHaveValue('0900000007');

      await test.step('a refusal says why and leads nowhere, whatever its status', async () => {
        const body = { error_code: 115, message: 'Too many codes for today.' };
        // With a status of 200 the page has to find the refusal by the error_code in the body. The
        // fault must be used up by this press, as the next one gets a code.
        await service.fault({ path: '/auth/request-create-password', status: 200, body });
        await press(page, 'Continue');
        await expect(page.getByText('Too many codes for today.')).toBeVisible();
        await expect(field(page, 'Enter phone number')).toBeVisible();
      });

      await page.getByRole('button', { name: 'Continue' }).dblclick();
      await confirmCode(page, 'Confirm');
      // The refused request and a single one for the double press: 1 + 1 = 2.
      expect(await service.requests('/auth/request-create-password')).toHaveLength(2);
      await expect(page.getByText('New password created successfully')).toBeVisible();
      await expect(page.getByTestId('login.phoneNumberInput')).toHaveValue('0900000007');
      await expect(page.getByTestId('login.passwordInput')).toHaveValue(NEW_PASSWORD);
      await login(page);
      await expect(page.getByRole('tablist')).toBeVisible();
    });
  });
}

test('the Google account itself leads in, unless the learner or the service says no', async ({ page, service }) => {
  await enterAsTrang(page);
  const google = page.getByRole('button', { name: 'Log in with Google' });
  const choose = async (choice: string) => {
    // The wait starts before the press, or a popup that opens quickly would be missed. A double
    // press may open just one, so there are two pages: the app and the popup.
    const [popup] = await Promise.all([page.waitForEvent('popup'), google.dblclick()]);
    expect(page.context().pages()).toHaveLength(2);
    // Listened for before the press, as the popup may be gone by the time click() returns.
    const isClosed = popup.waitForEvent('close');
    // The press closes its own page, sometimes before Playwright has heard of it.
    await popup
      .getByRole('button', { name: choice })
      .click()
      .catch(() => undefined);
    await isClosed;
  };

  await choose('Cancel');
  await expect(google).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await service.requests('/auth/login-social')).toHaveLength(0);

  const body = { error_code: 103, message: 'This account is blocked.' };
  await service.fault({ path: '/auth/login-social', status: 200, body });
  await choose('Trang');
  await expect(page.getByText('This account is blocked.')).toBeVisible();

  await choose('Trang');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a late answer opens no page over the one that the learner has gone back to', async ({ page, service }) => {
  await openLogin(page);
  await page.getByText('Forgot password?').click();
  await field(page, 'Enter phone number').fill('0900000004');
  await press(page, 'Send verification code');
  await service.fault({ path: '/auth/verify-forgot-password-otp', delayMs: 500 });
  await field(page, 'Confirm phone number').fill('123456');
  const answer = page.waitForResponse('**/auth/verify-forgot-password-otp');
  await press(page, 'Continue');
  // One step back leads from the code to the login, within the 500 ms that the answer is held.
  await page.goBack();
  await expect(page.getByTestId('login.loginButton')).toBeVisible();
  await answer;
  // Time for a page that would wrongly open. Without it the last check could pass before anything
  // had happened.
  await page.waitForTimeout(300);
  await expect(page.getByTestId('login.loginButton')).toBeVisible();
});
