/*
 * Creates accounts through the pages for a phone number and for an e-mail address. A number needs
 * a code that was sent to it, while an address leads straight in. Around the good path the tests
 * put refusals, double presses and lost answers, and check that typed texts stay and that no press
 * makes a second account. The order of the steps matters, since later ones build on what earlier
 * ones left in the form and at the service.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

/** Phone codes follow the device's region. */
test.use({ locale: 'en-VN' });

/**
 * Fills in the first page and sends it. What follows depends on the number: one with an account is
 * refused on the spot, a new one leads to the page for the code.
 */
async function fill(page: Page, number: string, password = 'first-lesson'): Promise<void> {
  await page.getByRole('textbox', { name: 'Enter phone number' }).fill(number);
  await page.getByRole('textbox', { name: 'Enter password' }).fill(password);
  await page.getByRole('button', { name: 'Continue' }).click();
}

test('a phone number becomes an account once its code is typed', async ({ page, service }) => {
  await page.goto('/home');
  await page.getByRole('button', { name: 'Register by phone number' }).click();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await test.step('a number that has an account is refused, and the form keeps its texts', async () => {
    await fill(page, '0900000004');
    await expect(page.getByText('This account already exists')).toBeVisible();
    await expect(page.getByRole('textbox', { name: 'Enter phone number' })).toHaveValue('0900000004');
    await expect(page.getByRole('textbox', { name: 'Enter password' })).toHaveValue('first-lesson');
  });

  // As devices fill it in.
  await fill(page, '+84 912 345 678');
  const code = page.getByRole('textbox', { name: 'Confirm phone number' });
  await expect(page.getByText('+84912345678')).toBeVisible();
  // The refusal of the former number must not follow onto this page. The short timeout keeps a
  // message that merely fades away later from passing.
  await expect(page.getByText('This account already exists')).toBeHidden({ timeout: 1500 });
  await expect(page.getByText(/^Resend OTP in \d+s$/)).toBeVisible();
  await expect(code).toBeFocused();

  await code.fill('654321');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('This code is not right.')).toBeVisible();
  // A wrong code stays in the field, so that a single digit can be corrected.
  await expect(code).toHaveValue('654321');

  await test.step('two presses make one account', async () => {
    await code.fill('123456');
    await page.getByRole('button', { name: 'Continue' }).dblclick();
    await expect(page.getByText('Already a member? Log in')).toHaveCount(0);
    await expect(code).toHaveCount(0);
    // The 400 belongs to 654321 and the 200 to 123456. A second press that got through would add a
    // third entry.
    expect((await service.requests('/auth/verify-signup')).map(({ status }) => status)).toEqual([400, 200]);
  });
});

// Runs the test in both orders, as the source of the codes can change between the first code and
// the next.
for (const [first, next] of [
  ['service', 'firebase'],
  ['firebase', 'service'],
]) {
  test(`a code from ${first} can be followed by one from ${next}`, async ({ page, service }) => {
    await service.control('codes', { by: first });
    // The clock must be in place before the page loads, or its countdown would run on real time
    // and could not be moved ahead.
    await page.clock.install();
    await page.goto('/home');
    await page.getByRole('button', { name: 'Register by phone number' }).click();
    await fill(page, '0912345678');
    const code = page.getByRole('textbox', { name: 'Confirm phone number' });
    await code.fill('654321');

    await service.control('codes', { by: next });
    // Skips the minute for which the link to send again is held back by the countdown.
    await page.clock.fastForward(60_000);
    const again = page.getByRole('link', { name: 'Resend OTP' });
    // Some refusals are told whoever has asked: once is enough.
    for (const error_code of [1, 120]) {
      const body = { error_code, message: `Not yet (${error_code}).` };
      await service.fault({ path: '/auth/retry-signup', status: 400, body });
      await again.click();
      // A list with one text asks for exactly one match. Telling a refusal twice fails, and so
      // does leaving "Not yet (1)." beside "Not yet (120).".
      await expect(page.getByText('Not yet')).toHaveText([body.message]);
    }
    await expect(code).toHaveValue('654321');
    await again.click();
    await expect(page.getByText(/^Resend OTP in \d+s$/)).toBeVisible();
    await expect(page.getByText('Not yet')).toHaveCount(0, { timeout: 1500 });
    // A refused request left the typed code alone, but a new code makes the old one useless, so
    // the field is emptied.
    await expect(code).toHaveValue('');

    // Typed without a click into the field, so this works only if the focus is there after sending
    // again.
    await page.keyboard.type('123456');
    await page.keyboard.press('Enter');
    await expect(code).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Sign Up' })).toHaveCount(0);
  });
}

test('an address becomes an account at once', async ({ page, service }) => {
  await page.goto('/abroad');
  for (let slide = 0; slide < 3; slide++) await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  const address = page.getByRole('textbox', { name: 'Email' });
  // The part after the @ has no dot, which is enough for the form to refuse it.
  await address.fill('new@tavo');
  await page.getByRole('textbox', { name: 'Enter password' }).fill('first-lesson');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Invalid email address')).toBeVisible();

  await test.step('not where it has an account', async () => {
    await address.fill('emma@tavo.example');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText('This account already exists')).toBeVisible();
  });

  // A press whose answer got lost has made the account already.
  const data = { email_phone: 'new@tavo.example', password: 'first-lesson' };
  // Makes the account past the page, with the password that the form still holds. The form then
  // meets an account it does not know of, yet has to sign in and not call it somebody else's.
  await page.request.post('/v1.2/auth/signup-global', { data });
  await address.fill('new@tavo.example');

  await test.step('whoever could not be signed in yet has made no account that belongs to somebody else', async () => {
    // The account is fine and only loading the learner fails. The page has to show that message,
    // and the same press works once the fault is over.
    await service.fault({ path: '/users/me', status: 500, body: { message: 'Not now.' } });
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText('Not now.')).toBeVisible();
  });

  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(address).toHaveCount(0);
});

test.describe('in a large window', () => {
  test.use({ viewport: { width: 1180, height: 820 } });

  test('the way in is still whole when the window is narrowed to a phone’s', async ({ page }) => {
    await page.goto('/abroad');
    for (let slide = 0; slide < 3; slide++) await page.getByRole('button', { name: 'Next' }).click();
    const way = page.getByRole('button', { name: 'Sign up with Email' });
    await expect(way).toBeInViewport({ ratio: 1 });
    // The page stays open while the window shrinks from 1180 to 390 pixels, so the layout has to
    // adapt without a reload.
    await page.setViewportSize({ width: 390, height: 844 });
    await expect(way).toBeInViewport({ ratio: 1 });
  });
});
