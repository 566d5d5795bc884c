import type { Page } from '@playwright/test';

import { makeNewcomer } from './makeNewcomer.ts';
import { openAs } from './openAs.ts';

/** Opens the app as a newcomer who has answered all questions, and leaves the greeting behind. */
export async function openNewcomer(page: Page, from: 'home' | 'abroad'): Promise<string> {
  const learner = await makeNewcomer(page, from);
  const start = page.getByRole('button', { name: "Let's set up your Trial Session!" });
  await openAs(page, learner, start);
  await start.click();
  return learner;
}
