import type { Locator, Page } from '@playwright/test';

/**
 * Opens the app as a learner who has signed in earlier: the browser holds what the app keeps of one. Only tests of
 * signing in itself take the whole road, by `signIn`. It ends when `first` can be seen, by default the tabs.
 */
export async function openAs(page: Page, learner: string, first: Locator = page.getByRole('tablist')): Promise<void> {
  const ask = async (control: string, fields: object) => {
    const reply = await page.request.post(`/sandbox/${control}`, { data: { learner, ...fields } });
    return { origin: new URL(reply.url()).origin, data: (await reply.json()) as object };
  };
  const { origin, data: tokens } = await ask('session', { do: 'start' });
  const { data: current } = await ask('learner', {});
  const kept = {
    ...tokens,
    APP_STATE: JSON.stringify({ configure: {} }),
    USER: JSON.stringify({ authStatus: 'authorized', current }),
  };
  const localStorage = Object.entries(kept).map(([name, value]) => ({
    name: `tavo:${name}`,
    value: JSON.stringify(value),
  }));
  // An open app would write over it when it leaves.
  await page.goto('about:blank');
  await page.context().setStorageState({ cookies: [], origins: [{ origin, localStorage }] });
  await page.goto(learner.includes('@') ? '/abroad' : '/');
  await first.waitFor();
}
