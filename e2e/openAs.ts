import type { Locator, Page } from '@playwright/test';

/** Shares what the browser keeps with the app, and runs nothing. */
const PICTURE = '/icons/onlyLogo.svg';

/**
 * Opens the app as a learner who has signed in earlier: the browser holds what the app keeps of one. Only tests of
 * signing in itself take the whole road, by `signIn`. It ends when `first` can be seen, by default the tabs.
 */
export async function openAs(page: Page, learner: string, first: Locator = page.getByRole('tablist')): Promise<void> {
  const ask = async (control: string, fields: object) => {
    const reply = await page.request.post(`/sandbox/${control}`, { data: { learner, ...fields } });
    return (await reply.json()) as object;
  };
  const tokens = await ask('session', { do: 'start' });
  const current = await ask('learner', {});
  const kept = {
    ...tokens,
    APP_STATE: JSON.stringify({ configure: {} }),
    USER: JSON.stringify({ authStatus: 'authorized', current }),
  };
  // An open app would write over it when it leaves. Playwright's own way takes another page, and twice as long.
  await page.goto(PICTURE);
  await page.context().clearCookies();
  await page.evaluate((fields) => {
    localStorage.clear();
    for (const [name, value] of Object.entries(fields)) localStorage.setItem(`tavo:${name}`, JSON.stringify(value));
  }, kept);
  // In the picture's place: the way back leads out of the app.
  const address = learner.includes('@') ? '/abroad' : '/';
  await Promise.all([page.waitForEvent('load'), page.evaluate((to) => location.replace(to), address)]);
  await first.waitFor();
}
