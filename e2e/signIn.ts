import type { Page } from '@playwright/test';

export const PASSWORD = 'tavo-practice';

/** Fills the login form that is open. */
export async function fillLogin(page: Page, name: string, password = PASSWORD): Promise<void> {
  const field = name.includes('@') ? page.getByPlaceholder('Email') : page.getByTestId('login.phoneNumberInput');
  await field.fill(name);
  await page.getByTestId('login.passwordInput').fill(password);
}

/** The whole road from the address of the app to its tabs. Learners from abroad come in by the slides. */
export async function signIn(page: Page, name: string): Promise<void> {
  const isFromAbroad = name.includes('@');
  await page.goto(isFromAbroad ? '/abroad' : '/');
  if (isFromAbroad) {
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Log in if you’re a member' }).click();
  } else {
    await page.getByRole('button', { name: 'Already a member? Log in' }).click();
  }
  await fillLogin(page, name);
  await page.getByTestId('login.loginButton').click();
  await page.getByRole('tablist').waitFor();
}
